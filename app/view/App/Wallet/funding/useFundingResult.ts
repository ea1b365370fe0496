import { useNavigation } from '@react-navigation/native'

import type { Completion } from '@/api/money/confirm-funding'
import type { MessageScreenParams, ScreenProps, WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'
import { addressed } from '@/services/helpers'
import { tellUnconfirmed } from '@/services/unconfirmed'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

type Payment = {
  /** What arrives in the wallet, as the user knows it. */
  added: string
  dollars: number
  /** Says what did not work. */
  failure: string
  /** For mobile money, which offers the same payment again before anything else. */
  retry?: WalletStackParams['ConfirmAmountMOMO']
}

/** The pages that end a funding. They take the place of the whole flow, so that back leaves it. */
export function useFundingResult() {
  const navigation = useNavigation<ScreenProps<WalletStackParams, 'ChooseCard'>['navigation']>()
  const { firstName } = useAppSelector(selectAppUser)

  const show = (params: MessageScreenParams) =>
    navigation.reset({ routes: [{ name: 'MessageScreen', params }] })

  const showSuccess = ({ added, dollars, retry }: Payment) =>
    show({
      preset: 'success',
      title: `You’ve added ${added} your wallet`,
      subtitle: addressed('Well done', firstName),
      buttonLabel: 'Done',
      action: () => navigation.navigate(...paths.dashboard),
      buttonLabel2: retry ? 'Transfer to Plan' : 'Transfer to plan',
      action2: () =>
        navigation.reset({ routes: [{ name: 'SelectPlan', params: { amount: String(dollars) } }] }),
    })

  const showFailure = ({ failure, retry }: Payment) =>
    show({
      preset: 'error',
      title: 'Something’s not right',
      subtitle: failure,
      ...(retry
        ? {
            buttonLabel: 'Try again',
            action: () =>
              navigation.reset({ routes: [{ name: 'ConfirmAmountMOMO', params: retry }] }),
            buttonLabel2: 'Close',
            action2: () => navigation.navigate(...paths.dashboard),
          }
        : {
            buttonLabel: 'Close',
            action: () => navigation.navigate(...paths.signedIn({ screen: 'Home' })),
            buttonLabel2: 'Try again',
            action2: () => navigation.reset({ routes: [{ name: 'AddMoney' }] }),
          }),
    })

  return (completion: Completion, payment: Payment) => {
    if (completion === 'paid') showSuccess(payment)
    else if (completion === 'failed') showFailure(payment)
    else tellUnconfirmed('wallet')
  }
}
