import { useNavigation } from '@react-navigation/native'

import type { VirtualCardInfo } from '@/api/money/virtual-card/records'
import type { AutoFundParams, WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'

/** Where the card's buttons lead. */
export function useVirtualCardNavigation(card: VirtualCardInfo) {
  const navigation = useNavigation()
  const open = (target: Parameters<typeof paths.wallet>[0]) =>
    navigation.navigate(...paths.wallet(target))
  const { autoFundSettings: settings, security } = card

  const openAmount = (
    transactionType: WalletStackParams['FundWithdrawVirtualCard']['transactionType'],
  ) => open({ screen: 'FundWithdrawVirtualCard', params: { transactionType } })

  return {
    lockCard: () => open({ screen: 'LockCard' }),
    unLockCard: () => open({ screen: 'UnLockCard' }),
    deactivateCard: () =>
      open({
        screen: 'DeactivateCard',
        params: {
          deactivatedCard: { cardBrand: card.brand, cardName: security.cardName ?? '' },
        },
      }),
    fundCard: () => openAmount('funding'),
    withdrawFromCard: () => openAmount('withdrawal'),
    autoFund: () =>
      open({
        screen: 'AutoFundVirtualCardDetails',
        params: {
          cardId: card.id,
          amount: settings.amount,
          frequency: settings.frequency as AutoFundParams['frequency'],
          config: settings.config,
        },
      }),
  }
}
