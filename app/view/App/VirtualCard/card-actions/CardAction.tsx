import { useState } from 'react'

import { useManageCard, useVirtualCard } from '@/api/money/virtual-card/hooks'
import { Button } from '@/components/buttons/Button'
import { Page } from '@/components/page/Page'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import { TextField } from '@/components/text-field/TextField'

type Props = {
  /** Also stands on the button. */
  title: string
  subtitle: string
  action: 'lock' | 'unlock' | 'deactivate'
  onDone: () => void
}

/** Asks for the password before something is done to the card. */
export function CardAction({ title, subtitle, action, onDone }: Props) {
  const { data: card } = useVirtualCard()
  const { mutate: manage, isPending } = useManageCard()
  const [password, setPassword] = useState('')
  useStayWhile(isPending)

  const isDone = { lock: card?.isLocked, unlock: !card?.isLocked, deactivate: false }[action]

  const handlePress = () =>
    card && manage({ id: card.id, action, credential: password }, { onSuccess: onDone })

  return (
    <Page
      heading={title}
      text={subtitle}
      footer={
        <Button
          text={title}
          disabled={!card || isDone || password === ''}
          isLoading={isPending}
          onPress={handlePress}
        />
      }
    >
      <TextField
        preset="password"
        label="Password"
        autoCapitalize="none"
        autoComplete="current-password"
        returnKeyType="done"
        value={password}
        onChangeText={setPassword}
        style={{ marginTop: 24 }}
      />
    </Page>
  )
}
