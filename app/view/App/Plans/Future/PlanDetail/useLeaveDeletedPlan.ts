import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { useDisplayMessage } from '@/api/queries/messages'
import { plansPage } from '@/view/App/Plans/plan-pages'

/**
 * Closes the page of a plan that has been deleted elsewhere, or by a call whose answer got lost.
 * Whoever looks at it comes to the other plans.
 */
export function useLeaveDeletedPlan(isDeleted = false) {
  const navigation = useNavigation()
  const { displayError } = useDisplayMessage()

  useEffect(() => {
    if (!isDeleted) return
    const isInFront = navigation.isFocused()
    // Only this page: a payment may be on its way above it.
    navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key })
    if (!isInFront) return
    displayError('Deleted Plan', "Can't access this plan as it has been deleted")
    navigation.navigate(...plansPage)
  }, [isDeleted, navigation, displayError])
}
