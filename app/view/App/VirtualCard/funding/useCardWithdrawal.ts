import { useNavigation } from '@react-navigation/native'

import { useInitiateVirtualCardTransaction } from '@/api/money/virtual-card/hooks'
import type { VirtualCardInfo } from '@/api/money/virtual-card/records'
import { useWalletQuery } from '@/api/queries/wallet'
import { formatCurrency } from '@/components/money-format/money'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import type { ScreenProps, WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'
import { logEvent } from '@/services/analytics'
import { addressed } from '@/services/helpers'
import { setHappyActionsCount, useGetHappyActionsCount } from '@/services/settings-store'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'
import { useRating } from '@/view/App/Wallet/rating/useRating'

/** After so many withdrawals the user is asked for a rating. */
const ENOUGH = 5

/** Sends dollars from the card back to the wallet. */
export function useCardWithdrawal() {
  const navigation =
    useNavigation<ScreenProps<WalletStackParams, 'FundWithdrawVirtualCard'>['navigation']>()
  const { firstName } = useAppSelector(selectAppUser)
  const { wallet } = useWalletQuery()
  const { mutate, isPending } = useInitiateVirtualCardTransaction()
  const { fund_virtual_card: formerCount } = useGetHappyActionsCount()
  const { showRating } = useRating()
  const count = Math.min(formerCount + 1, ENOUGH)
  useStayWhile(isPending)

  const finish = () => {
    if (count === ENOUGH) {
      showRating()
      setHappyActionsCount('fund_virtual_card', 0)
    }
    navigation.navigate(...paths.walletTab)
  }

  const withdraw = (card: VirtualCardInfo, amount: number) => {
    const report = (status: 'success' | 'failed') =>
      logEvent('withdraw_from_virtual_card', {
        origin_screen_name: 'Withdraw from virtual card',
        status,
        amount,
        wallet_balance: wallet.balance,
        card_balance: Number(card.balance),
      })

    mutate(
      { cardId: card.id, amount, requestType: 'withdrawal' },
      {
        onSuccess: () => {
          report('success')
          setHappyActionsCount('fund_virtual_card', count)
          navigation.reset({
            routes: [
              {
                name: 'MessageScreen',
                params: {
                  preset: 'success',
                  title: `You’ve withdrawn ${formatCurrency('USD', amount)} your wallet`,
                  subtitle: addressed('Well done', firstName),
                  buttonLabel: 'Done',
                  action: finish,
                },
              },
            ],
          })
        },
        onError: () => report('failed'),
      },
    )
  }

  return { withdraw, isWithdrawing: isPending }
}
