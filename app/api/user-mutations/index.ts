export { useInitiateTransactionRequestMutation } from '@/api/money/requests'

export { useDeleteUserMutation } from './deletion'
export { useSearchUser, useSearchUserMutation } from './search'
export { useCreateUsername } from './username'
