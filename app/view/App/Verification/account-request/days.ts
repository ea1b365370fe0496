import dayjs from 'dayjs'

export { formatBirthDate as formatDay } from '@/view/Auth/sign-up/details/birth-date'

/** A day as the server keeps it. By its time of day, a late hour would make it the next one in UTC. */
export function toDay(date?: Date | string) {
  const day = dayjs(date)
  return date && day.isValid() ? day.format('YYYY-MM-DD[T00:00:00.000Z]') : ''
}
