import dayjs from 'dayjs'

/** "5 Mar 2024"; nothing where the server gave no date. */
export const formatDate = (date?: string, pattern = 'D MMM YYYY') =>
  dayjs(date ?? null).isValid() ? dayjs(date).format(pattern) : ''
