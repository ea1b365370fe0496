export { copyToClipboard, getFromClipboard } from './clipboard'
export { completeTransactionWithBiometrics } from './completeTransactionWithBiometrics'
export { getEmoji } from './getEmoji'
export { getShadowStyle } from './getShadowStyle'
export { parseURL } from './parseURL'
export {
  extractErrorMessage,
  type RequestStatus,
  transformQueryStatusToKovaStatus,
} from './requests'
export {
  addressed,
  calculateQuestions,
  getPlanTitle,
  removeAtSign,
  toTypeable,
  truncateString,
  validatePlanName,
} from './text'
