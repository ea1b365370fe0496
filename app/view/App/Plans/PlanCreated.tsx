import { ResultPage } from '@/components/result-page/ResultPage'
import { addressed } from '@/services/helpers'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

type Props = { title: string; buttonText: string; onPress: () => void }

/** The end of whatever makes or changes a plan. */
export function PlanCreated({ buttonText, ...props }: Props) {
  const { firstName, username } = useAppSelector(selectAppUser)
  const name = firstName || username
  return <ResultPage text={addressed('Well done', name)} buttonLabel={buttonText} {...props} />
}
