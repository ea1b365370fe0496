type Choice = {
  date: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Whose calendar counts; the device's own when absent. */
  zoneOffsetMinutes?: number
  onConfirm: (date: Date) => void
}

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/**
 * Pickers know only the device's calendar. They get each day of the zone as that day's noon on the
 * device; what they confirm becomes the day in the zone again, at the time of day of `date`.
 */
export function asCalendarDays({
  date,
  minimumDate,
  maximumDate,
  zoneOffsetMinutes: offset,
  onConfirm,
}: Choice) {
  const dayOf = (moment: Date) => {
    if (offset === undefined) {
      return new Date(moment.getFullYear(), moment.getMonth(), moment.getDate(), 12)
    }
    const there = new Date(moment.getTime() + offset * MINUTE)
    return new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate(), 12)
  }
  const within = (moment: Date) => {
    if (minimumDate && moment < minimumDate) return minimumDate
    if (maximumDate && moment > maximumDate) return maximumDate
    return moment
  }

  return {
    date: dayOf(within(date)),
    minimumDate: minimumDate && dayOf(minimumDate),
    maximumDate: maximumDate && dayOf(maximumDate),
    onConfirm: (day: Date) => {
      // Rounded, since a day on which the clocks change is an hour longer or shorter.
      const days = Math.round((day.getTime() - dayOf(date).getTime()) / DAY)
      const chosen = new Date(date)
      if (offset === undefined) chosen.setDate(chosen.getDate() + days)
      else chosen.setUTCDate(chosen.getUTCDate() + days)
      onConfirm(within(chosen))
    },
  }
}
