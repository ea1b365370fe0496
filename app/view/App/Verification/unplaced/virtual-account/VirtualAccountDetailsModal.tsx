import type { VirtualBankAccount } from '@/api/money/virtual-accounts/hooks'
import { CopyRow } from '@/components/copy-row/CopyRow'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Box, Divider } from '@/components/primitives'

type Props = {
  isModalOpen: boolean
  toggle: () => void
  account: Partial<VirtualBankAccount['details']>
}

export function VirtualAccountDetailsModal({ isModalOpen, toggle, account }: Props) {
  const details = [
    ['Bank name', account.bankName],
    ['Account number', account.accountNo],
    ['Bank address', account.bankAddress],
    ['Routing (ABA)', account.wireRouting],
    ['Account type', account.accountType],
    ['Beneficiary name', account.accountName],
  ] as const

  return (
    <DynamicModal
      type="content"
      headerText="Account details"
      isModalOpen={isModalOpen}
      toggleModalVisibility={toggle}
      buttons={[{ preset: 'secondary', text: 'Done', onPress: toggle }]}
    >
      {details.map(([label, value], index) => (
        <Box key={label}>
          {index > 0 && <Divider />}
          <CopyRow label={label} value={value} />
        </Box>
      ))}
    </DynamicModal>
  )
}
