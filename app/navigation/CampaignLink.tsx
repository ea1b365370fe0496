import { useLinkTo } from '@react-navigation/native'
import { useEffect } from 'react'

import { openInTime } from '@/components/stay-while/links-in-time'
import { useAppsFlyerLinkState } from '@/services/settings-store'
import { useAppSelector } from '@/store/hooks'
import { selectUserToken } from '@/store/user/selectors'

/**
 * Opens the link of a campaign after each sign-in, and each time it comes again. It stands outside
 * the signed-in screens: of these, flows may open a second copy, over which the link would open too.
 */
export function CampaignLink() {
  const isSignedIn = Boolean(useAppSelector(selectUserToken))
  const { link, count } = useAppsFlyerLinkState()
  const openPath = useLinkTo()

  useEffect(() => {
    if (!isSignedIn || !link) return
    openInTime(() => {
      try {
        openPath(link)
      } catch {
        // It leads nowhere in this version of the app.
      }
    })
  }, [isSignedIn, link, count, openPath])

  return null
}
