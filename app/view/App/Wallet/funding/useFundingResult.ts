import { useNavigation } from '@react-navigation/native'

import type { Completion } from '@/api/money/requests'
import type { MessageScreenParams, ScreenProps, WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'
import { addressed } from '@/services/helpers'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

type Payment = {
  /** What arrives in the wallet, as the user knows it. */
  added: string
  dollars: number
  /** Says what did not work. */
  failure: string
  /** Where "Try again" begins. */
  retry?:
    | { name: 'AddMoney' }
    | { name: 'ConfirmAmountMOMO'; params: WalletStackParams['ConfirmAmountMOMO'] }
}

/** The pages that end a funding. They take the place of the whole flow, so that back leaves it. */
export function useFundingResult({
  added,
  dollars,
  failure,
  retry = { name: 'AddMoney' },
}: Payment) {
  const navigation = useNavigation<ScreenProps<WalletStackParams, 'ChooseCard'>['navigation']>()
  const { firstName } = useAppSelector(selectAppUser)

  const pages: Record<Completion, MessageScreenParams> = {
    paid: {
      preset: 'success',
      title: `You’ve added ${added} your wallet`,
      subtitle: addressed('Well done', firstName),
      buttonLabel: 'Done',
      action: () => navigation.navigate(...paths.dashboard),
      buttonLabel2: 'Transfer to plan',
      action2: () =>
        navigation.reset({ routes: [{ name: 'SelectPlan', params: { amount: String(dollars) } }] }),
    },
    failed: {
      preset: 'error',
      title: 'Something’s not right',
      subtitle: failure,
      buttonLabel: 'Close',
      action: () => navigation.navigate(...paths.signedIn({ screen: 'Home' })),
      buttonLabel2: 'Try again',
      action2: () => navigation.reset({ routes: [retry] }),
    },
    // Whoever tries again now may pay twice.
    open: {
      preset: 'custom',
      messageIcon: 'pending-virtual-account',
      title: 'Not confirmed yet',
      subtitle: 'Please check your balance before you pay again.',
      buttonLabel: 'View wallet',
      action: () => navigation.navigate(...paths.walletTab),
    },
  }

  /** The server's own words say more than the page's. */
  return (completion: Completion, message?: string) => {
    const page = pages[completion]
    const params = { ...page, subtitle: message || page.subtitle }
    navigation.reset({ routes: [{ name: 'MessageScreen', params }] })
  }
}
