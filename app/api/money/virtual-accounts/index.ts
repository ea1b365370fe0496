export { getRequestVirtualAccountPayload } from './account-request'
export {
  useCreateVirtualAccountMutation,
  useRequestMultiCurrencyVirtualAccount,
  useVirtualAccount,
  useVirtualAccountRequest,
} from './hooks'
