import { useEffect, useState } from 'react'

import { AppConstants } from '@/services/config'
import { fetchItemFromStorage } from '@/services/storage'

type Options = {
  /** Counts until the user's country is known. */
  initialState?: boolean
  blackList?: string[]
}

export function useBlacklistCountry({
  initialState = true,
  blackList = AppConstants.BLACKLISTED_COUNTRIES,
}: Options = {}) {
  const [isBlocked, setIsBlocked] = useState(initialState)

  useEffect(() => {
    let isCurrent = true
    void fetchItemFromStorage('country').then((country = '') => {
      if (isCurrent) setIsBlocked(blackList.includes(country))
    })
    return () => {
      isCurrent = false
    }
  }, [blackList])

  return isBlocked
}
