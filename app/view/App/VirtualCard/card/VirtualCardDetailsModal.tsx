import type { VirtualCardInfo } from '@/api/money/virtual-card/records'
import { CopyRow } from '@/components/copy-row/CopyRow'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Box, Divider, Text } from '@/components/primitives'

import { useIsInFront } from './useIsInFront'

type Props = { isModalOpen: boolean; toggle: () => void; virtualCard: VirtualCardInfo }

/** What shops ask for. It is gone at once when the sheet starts to close, or the app is left. */
export function VirtualCardDetailsModal({ isModalOpen, toggle, virtualCard }: Props) {
  const isInFront = useIsInFront()
  const { security, address } = virtualCard
  const show = (value?: string) => (isModalOpen && isInFront ? value : undefined)
  const cardNumber = show(security.cardNumber)
  const expiryDate = `${security.expiryMonth?.padStart(2, '0')}/${security.expiryYear}`

  return (
    <DynamicModal
      type="content"
      headerText="Card details"
      isModalOpen={isModalOpen}
      toggleModalVisibility={toggle}
      buttons={[{ preset: 'secondary', text: 'Done', onPress: toggle }]}
    >
      <CopyRow label="Full name" value={show(security.cardName)} />
      <Divider />
      <CopyRow label="Card number" value={cardNumber}>
        {cardNumber?.match(/.{1,4}/g)?.map((group, at) => (
          // The spacing alone sets the groups apart: the text stays one number.
          <Text key={at}>
            {group.slice(0, -1)}
            <Text letterSpacing={5}>{group.slice(-1)}</Text>
          </Text>
        ))}
      </CopyRow>
      <Divider />
      <Box flexDirection="row" gap={12}>
        <CopyRow
          label="Expiry date"
          value={show(security.expiryMonth && security.expiryYear && expiryDate)}
        />
        <CopyRow label="CVV" value={show(security.cvv)} />
      </Box>
      <Divider />
      <CopyRow label="Billing address" value={show(address.billingAddress)} />
      <Divider />
      <Box flexDirection="row" gap={12}>
        <CopyRow label="State / Province" value={show(address.billingCity)} />
        <CopyRow label="Zip Code" value={show(address.billingZipCode)} />
      </Box>
    </DynamicModal>
  )
}
