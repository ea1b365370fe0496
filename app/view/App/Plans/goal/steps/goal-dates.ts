/** In three months. A day that the month lacks becomes one of the next. */
export function earliestGoalDate() {
  const date = new Date()
  date.setMonth(date.getMonth() + 3)
  return date
}

/** By the calendar: the day does not count. */
export function monthsUntil(date: Date) {
  const today = new Date()
  return date.getMonth() - today.getMonth() + 12 * (date.getFullYear() - today.getFullYear())
}
