/*
 * Supplies the fixed choices and small rules for dates: options whose label and value are the same
 * text, month names by index, a year of savings rows that wraps past December, and the ending of a
 * day's number.
 */
import { AppConstants } from '@/services/config'

const toOption = (text: string) => ({ label: text, value: text })

export const allowedTime = Array.from({ length: 24 }, (_, hour) =>
  toOption(`${String(hour).padStart(2, '0')}:00`),
)

export const daysAllowed = [
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
].map(toOption)

/** By month index: "JAN" is 0. */
export const monthTrees = [
  'JAN',
  'FEB',
  'MAR',
  'APR',
  'MAY',
  'JUN',
  'JUL',
  'AUG',
  'SEP',
  'OCT',
  'NOV',
  'DEC',
]

/** A year of savings that grow each month, as the payday challenge asks. */
export const generateMonths = (startIndex: number, startAmount: number) =>
  [...monthTrees.slice(startIndex), ...monthTrees.slice(0, startIndex)].map((month, step) => ({
    month,
    amount: startAmount + AppConstants.PAYDAY_STEP * step,
    monthIndex: (startIndex + step) % 12,
  }))

export function getDaySuffix(day: number) {
  // 11, 12 and 13 take "th" despite their last digit. 21 passes this line, and 21 % 10 = 1 gives
  // "st".
  if (day > 10 && day < 14) return 'th'
  // Remainders 4 to 9 lie past the end of the table: 27 reads undefined and falls back to "th".
  return ['th', 'st', 'nd', 'rd'][day % 10] ?? 'th'
}
