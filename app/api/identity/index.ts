export {
  useCreateBVNIdentity,
  useCreateIdentityMutation,
  useGetIdentityTypes,
  useResetIdentity,
  useReverifyIdentityCheck,
  useVerifyIdManuallyMutation,
} from './documents'
export { useVerifyEmailMutation, useVerifyEmailOTPMutation, useVerifyUserMutation } from './email'
export { createFileForm, getFilePath } from './files'
export { usePhoneNumberVerification, usePhoneNumberVerificationOTP } from './phone'
