import { useNavigation } from '@react-navigation/native'
import type { ComponentProps } from 'react'

import type { NotificationItem } from '@/components/notification-item/NotificationItem'
import { paths } from '@/navigation/paths'
import { useAppDispatch } from '@/store/hooks'
import { showNotification } from '@/store/notification/actions'
import { fetchUserPlanDispatcher } from '@/store/plan/thunks'

type OpenTarget = ComponentProps<typeof NotificationItem>['handleNavigation']

/** Opens what a notification is about. */
export function useNotificationTarget(): OpenTarget {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const openPlan = async (planId: number) => {
    const result = await dispatch(fetchUserPlanDispatcher(planId, true))
    // The user may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return

    if (result.requestStatus === 'success' && result.data.isArchived) {
      dispatch(
        showNotification('Deleted Plan', "Can't access this plan as it has been deleted", 'error'),
      )
      return
    }
    // On the home tab, from which there is a way back.
    navigation.navigate(
      ...paths.signedIn({
        screen: 'Home',
        params: {
          screen: 'Dashboard',
          params: { screen: 'PlanDetails', params: { planId, canGoBack: true } },
        },
      }),
    )
  }

  return (targetType, targetId, targetUrl) => {
    switch (targetType) {
      case 'UserPlan':
        return openPlan(Number(targetId))
      case 'Feed':
        return navigation.navigate(
          ...paths.signedIn(
            targetUrl
              ? {
                  screen: 'ExternalLinks',
                  params: {
                    uri: targetUrl,
                    canShare: true,
                    id: String(targetId),
                    type: 'feed',
                    prevScreen: 'Notifications',
                  },
                }
              : { screen: 'SingleFeed', params: { id: String(targetId) } },
          ),
        )
      case 'ExchangeRate':
      case 'Wallet':
        return navigation.navigate(...paths.walletTab)
      case 'Transaction':
        return navigation.navigate(
          ...paths.signedIn({
            screen: 'TransactionsStack',
            params: { screen: 'TransactionDetails', params: { transactionId: targetId } },
          }),
        )
      case 'GiftPlan':
        return navigation.navigate('AcceptDeclineStack', { planId: targetId })
    }
  }
}
