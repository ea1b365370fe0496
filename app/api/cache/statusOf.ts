import { isAxiosError } from 'axios'

/** Of the server's answer to a call that failed; nothing when there was no answer. */
export const statusOf = (error: unknown) =>
  isAxiosError(error) ? error.response?.status : undefined
