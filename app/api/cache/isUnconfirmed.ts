import { statusOf } from './statusOf'

/**
 * Of a call that failed without a refusal: the server may have done all it was asked for. A message
 * proves nothing, since gateways send one too when they have waited too long for the server.
 */
export const isUnconfirmed = (error: unknown) => !(Number(statusOf(error)) < 500)
