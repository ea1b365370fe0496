import dayjs from 'dayjs'

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

export type Frequency = 'daily' | 'weekly' | 'monthly'

/** When plans are charged: `time` is an option such as "08:00", `day` that of the week or month. */
export type Schedule = { time?: string; day?: string | number }

/** The first charge. The server takes its day and hour in UTC. */
export function getChargeDate(frequency: Frequency, { time = '', day }: Schedule, now = dayjs()) {
  const hour = parseInt(time, 10)

  if (frequency === 'daily') {
    const date = now.startOf('day').add(2, 'day').toDate()
    date.setUTCHours(hour)
    return date.toISOString()
  }

  const date = (
    frequency === 'weekly' ? getWeeklyDate(String(day), now) : getMonthlyDate(Number(day), now)
  ).toDate()
  date.setUTCHours(hour, 0, 0, 0)
  return date.toISOString()
}

const getWeeklyDate = (weekday: string, now: dayjs.Dayjs) =>
  now.add(WEEKDAYS.indexOf(weekday) + 8 - now.day(), 'day')

const getMonthlyDate = (day: number, now: dayjs.Dayjs) =>
  now
    // Every month has it, unlike a 31st.
    .date(1)
    .add(day <= now.date() ? 1 : 0, 'month')
    .date(day)
