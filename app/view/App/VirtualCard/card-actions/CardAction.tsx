import { useManageCard, useVirtualCard } from '@/api/money/virtual-card/hooks'
import { PasswordPage } from '@/components/password-page/PasswordPage'
import { useStayWhile } from '@/components/stay-while/useStayWhile'

type Props = {
  /** Also stands on the button. */
  title: string
  text: string
  action: 'lock' | 'unlock' | 'deactivate'
  onDone: (leave: () => void) => void
}

/** Asks for the password before something is done to the card. */
export function CardAction({ title, text, action, onDone }: Props) {
  const { data: card } = useVirtualCard()
  const { mutate: manage, isPending } = useManageCard()
  const leave = useStayWhile(isPending)

  const isDone = { lock: card?.isLocked, unlock: !card?.isLocked, deactivate: false }[action]

  const handleSubmit = (credential: string) =>
    card && manage({ id: card.id, action, credential }, { onSuccess: () => onDone(leave) })

  return (
    <PasswordPage
      heading={title}
      text={text}
      buttonLabel={title}
      disabled={!card || isDone}
      isLoading={isPending}
      onSubmit={handleSubmit}
    />
  )
}
