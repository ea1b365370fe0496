import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'

dayjs.extend(relativeTime)

/** "5 Mar 2024"; nothing where the server gave no date. */
export const formatDate = (date?: string, pattern = 'D MMM YYYY') =>
  dayjs(date ?? null).isValid() ? dayjs(date).format(pattern) : ''

/** "3 days ago", likewise. */
export const formatDateDistance = (date?: string) =>
  dayjs(date ?? null).isValid() ? dayjs(date).fromNow() : ''
