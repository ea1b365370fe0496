import dayjs from 'dayjs'

import { useUser } from '@/api/queries/user'
import { errorReports } from '@/platform/errorReports'
import { review } from '@/platform/review'
import { logEvent } from '@/services/analytics'
import { setLastRatingDate, useGetLastRatingDate } from '@/services/settings-store'

/** In full days. */
const isOlderThan = (days: number, date: string) => dayjs().diff(date, 'day') > days

/** Asks for a rating of the app at happy moments, but seldom, and nobody who is new. */
export function useRating() {
  const { user } = useUser()
  const lastRatingDate = useGetLastRatingDate()

  const ask = async (onShown?: () => void) => {
    if (!review.isAvailable()) return
    if (lastRatingDate && !isOlderThan(7, lastRatingDate)) return
    if (!user?.createdAt || !isOlderThan(30, user.createdAt)) return
    if (!(await review.request())) return

    setLastRatingDate(new Date().toISOString())
    onShown?.()
    logEvent('rating_popup')
  }

  /** `onShown` runs only once the user has been asked. */
  const showRating = (onShown?: () => void) => {
    ask(onShown).catch(errorReports.capture)
  }

  return { showRating }
}
