import { useEffect } from 'react'
import { Keyboard } from 'react-native'

import { useDisplayMessage } from '@/api/queries/messages'
import { AppConstants } from '@/services/config'

const LONGEST = AppConstants.MAX_PLAN_NAME_LENGTH

/** Checks a plan's name while it is typed, and tells once when it gets too long. */
export function useVerifyPlanName(name: string) {
  const { displayError } = useDisplayMessage()
  const isTooLong = name.length > LONGEST

  useEffect(() => {
    if (!isTooLong) return
    Keyboard.dismiss()
    displayError(
      "You've reached the character limit",
      `Your plan name has to be less than ${LONGEST} characters.`,
    )
  }, [isTooLong, displayError])

  return {
    valid: name !== '' && !isTooLong,
    percentage: Math.min((name.length / LONGEST) * 100, 100),
  }
}
