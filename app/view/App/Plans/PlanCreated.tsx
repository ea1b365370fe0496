import { ResultPage } from '@/components/result-page/ResultPage'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

type Props = { title: string; buttonText: string; onPress: () => void }

/** The end of whatever makes or changes a plan. */
export function PlanCreated({ buttonText, ...props }: Props) {
  const { firstName = '' } = useAppSelector(selectAppUser)
  return <ResultPage text={`Well done, ${firstName}`} buttonLabel={buttonText} {...props} />
}
