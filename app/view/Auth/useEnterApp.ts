import { NavigationContainerRefContext, useLinkTo } from '@react-navigation/native'
import { use } from 'react'

import { handleDeepLink } from '@/api/auth/session'
import { useAppDispatch } from '@/store/hooks'
import { setToken } from '@/store/user/actions'

/** Shows the signed-in screens, first of all the one that the link which opened the app leads to. */
export function useEnterApp() {
  const dispatch = useAppDispatch()
  const container = use(NavigationContainerRefContext)
  const openPath = useLinkTo()

  return (token: string) => {
    const stopWaiting = container?.addListener('state', ({ data }) => {
      // Before the signed-in screens have taken the place of these, the link would get lost.
      const gate = data.state?.routes[0]?.state
      if (gate?.routes[0]?.name !== 'AppStack') return
      stopWaiting?.()
      void handleDeepLink(openPath)
    })
    dispatch(setToken({ token }))
  }
}
