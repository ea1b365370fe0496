import { useNavigation } from '@react-navigation/native'

import { useVirtualAccount, useVirtualAccountRequest } from '@/api/money/virtual-accounts'
import { Retry } from '@/components/retry/Retry'
import { paths } from '@/navigation/paths'
import { type Bone, Bones } from '@/platform/bones'
import { useToggle } from '@/services/useToggle'

import { RequestVirtualAccount, VirtualAccountPreview } from './card-bodies'
import { VirtualAccountDetailsModal } from './VirtualAccountDetailsModal'

/** The account in the user's name, or the way to one. */
export function VirtualAccount() {
  const navigation = useNavigation()
  const accountQuery = useVirtualAccount('USD')
  const requestQuery = useVirtualAccountRequest()
  const [isModalOpen, { on, off }] = useToggle()
  const { account } = accountQuery

  const open = (screen: RequestScreen) => navigation.navigate(...paths.wallet({ screen }))

  const openRequest = () => {
    const { virtualAccountRequest: request } = requestQuery
    if (!request) return open('VirtualAccountTermsAndCondition')

    switch (request.status) {
      case 'pending':
        return open('RequestVirtualAccountPending')
      case 'declined':
      case 'rejected':
        return open('RequestVirtualAccountError')
      case 'approved':
        return on()
      default:
        return open('VirtualAccountInformation')
    }
  }

  if (accountQuery.isPending || requestQuery.isPending) {
    return <Bones isLoading layout={BONES} style={SKELETON} />
  }
  if (accountQuery.isLoadingError || requestQuery.isLoadingError) {
    return (
      <Retry
        text="failed to failed virtual accounts"
        onRetry={() => {
          void accountQuery.refetch()
          void requestQuery.refetch()
        }}
      />
    )
  }
  return (
    <>
      {account.accountNo ? (
        <VirtualAccountPreview name={account.bankName} number={account.accountNo} onPress={on} />
      ) : (
        <RequestVirtualAccount onPress={openRequest} />
      )}
      <VirtualAccountDetailsModal isModalOpen={isModalOpen} toggle={off} account={account} />
    </>
  )
}

type RequestScreen =
  | 'VirtualAccountTermsAndCondition'
  | 'VirtualAccountInformation'
  | 'RequestVirtualAccountPending'
  | 'RequestVirtualAccountError'

const SKELETON = {
  padding: 16,
  borderRadius: 16,
  backgroundColor: 'rgba(113, 135, 156, 0.025)',
  overflow: 'hidden',
} as const

const BONES: Bone[] = [
  { key: 'title', width: 191, height: 40, borderRadius: 20, alignSelf: 'center' },
  { key: 'details', height: 24, marginTop: 24, borderRadius: 12 },
]
