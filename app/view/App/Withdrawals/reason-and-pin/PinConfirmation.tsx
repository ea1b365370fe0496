import { useNavigation } from '@react-navigation/native'

import { GenericPinScreen } from '@/components/pin-step/GenericPinScreen'
import { usePinStep } from '@/components/pin-step/usePinStep'
import type { MessageScreenParams, ScreenProps, WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'

import { useWithdrawalRating } from './useWithdrawalRating'

type Props = {
  reason: string
  /** Makes the withdrawal. */
  takeAction: (pin: string) => Promise<unknown>
  result: Pick<MessageScreenParams, 'title' | 'subtitle'> & { homeLabel: string }
}

/** The last step of each withdrawal. Its result takes the place of all steps. */
export function PinConfirmation({ reason, takeAction, result }: Props) {
  const navigation = useNavigation<ScreenProps<WalletStackParams, 'MessageScreen'>['navigation']>()
  const { showWithdrawalRating } = useWithdrawalRating(reason)
  const { homeLabel, ...texts } = result

  const leaveTo = (path: typeof paths.dashboard) => () => {
    showWithdrawalRating()
    navigation.navigate(...path)
  }

  const pinStep = usePinStep({
    send: takeAction,
    onSent: () => {
      const params: MessageScreenParams = {
        ...texts,
        preset: 'success',
        buttonLabel: 'View wallet',
        action: leaveTo(paths.walletTab),
        buttonLabel2: homeLabel,
        action2: leaveTo(paths.dashboard),
      }
      navigation.reset({ routes: [{ name: 'MessageScreen', params }] })
    },
  })

  return (
    <GenericPinScreen
      title="Enter your 6-digit PIN"
      text="Enter your 6-digit PIN to complete this transaction."
      {...pinStep}
    />
  )
}
