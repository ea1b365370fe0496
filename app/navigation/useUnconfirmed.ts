import {
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import { useEffect } from 'react'

import { forgetMoney } from '@/api/cache/reload'
import { onUnconfirmed } from '@/services/unconfirmed'

import type { RootParams } from './params'
import { paths } from './paths'

const NEXT = {
  wallet: {
    subtitle: 'Please check your balance before you pay again.',
    buttonLabel: 'View wallet',
    path: paths.walletTab,
  },
  plans: {
    subtitle: 'Please check your plans before you try again.',
    buttonLabel: 'View plans',
    path: paths.plansTab,
  },
}

/** One page takes the place of all flows, since whoever tries again now may pay twice. */
export function useUnconfirmed(navigation: NavigationContainerRefWithCurrent<RootParams>) {
  useEffect(() => {
    // Sheets go with the pages that they stand on. The tabs stay, each at its first page.
    const closeFlows = ({ type, key, routes }: NavigationState | PartialState<NavigationState>) => {
      if (type === 'stack' && routes.length > 1) {
        navigation.dispatch({ ...StackActions.popToTop(), target: key })
      }
      for (const { state } of type === 'stack' ? routes.slice(0, 1) : routes) {
        if (state) closeFlows(state)
      }
    }

    return onUnconfirmed((touched) => {
      const state = navigation.getRootState()
      if (state) closeFlows(state)
      forgetMoney(touched)
      const { path, ...texts } = NEXT[touched]
      const params = {
        ...texts,
        preset: 'custom',
        messageIcon: 'pending-virtual-account',
        title: 'Not confirmed yet',
        action: () => {
          // The server may have made the payment only after the page had opened.
          forgetMoney(touched)
          navigation.navigate(...path)
        },
      } as const
      navigation.navigate(...paths.signedIn({ screen: 'MessageScreen', params }))
    })
  }, [navigation])
}
