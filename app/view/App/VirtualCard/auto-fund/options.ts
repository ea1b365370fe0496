import { allowedTime } from '@/services/vocabulary/calendar'

export const times = allowedTime.map(({ label }, value) => ({ label, value }))

export const days = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
].map((label, index) => ({ label, value: index + 1 }))
