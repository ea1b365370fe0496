import { extractErrorMessage } from '@/services/helpers/requests'

import { statusOf } from './statusOf'

/** Of a call that failed without a refusal by the server: it may have done all it was asked for. */
export const isUnconfirmed = (error: unknown) =>
  !extractErrorMessage(error) && !(Number(statusOf(error)) < 500)

/** The toast for a payment, or a new plan, of which nobody knows whether the server has made it. */
export const UNCONFIRMED_PAYMENT = [
  'Not confirmed yet',
  'We lost the connection. Please check your balance and plans before you try again.',
] as const
