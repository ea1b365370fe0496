export type RequestStatus = 'idle' | 'pending' | 'success' | 'failed'

const STATUS_WORDS: Partial<Record<string, RequestStatus>> = {
  idle: 'idle',
  success: 'success',
  error: 'failed',
}

/** The app's word for the state of a query or mutation. */
export const transformQueryStatusToKovaStatus = (status: string): RequestStatus =>
  STATUS_WORDS[status] ?? 'pending'

type Failure = { response?: { message?: unknown; data?: { message?: unknown } | null } } | null

/** What the server says of a failed request, if it says it in words. */
export function extractErrorMessage(error: unknown) {
  const response = (error as Failure | undefined)?.response
  return [response?.message, response?.data?.message].find(isWords)
}

const isWords = (message: unknown): message is string =>
  typeof message === 'string' && message !== ''
