import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Icon, serverIcon } from '@/components/icons'
import { Box, Divider, Text, Touchable } from '@/components/primitives'
import { TextField } from '@/components/text-field/TextField'
import { Warning } from '@/components/warning/Warning'
import type { WalletStackParams } from '@/navigation/params'
import { firebaseAnalytics } from '@/services/analytics'
import { copyToClipboard } from '@/services/helpers/clipboard'
import { useToggle } from '@/services/useToggle'
import { SummaryBox } from '@/view/App/Wallet/SummaryBox'

import { QrCode } from './QrCode'

type Props = WalletStackParams['DepositCrypto'] & { address: string }

const WARNING_TEXT =
  "Please verify that the selected network/blockchain matches the network/blockchain you're sending from. Kovafund will not be liable for funds sent to the wrong network or wallet address."

export const DepositAddress = ({ address, method, transactionFee }: Props) => (
  <>
    <Icon name={serverIcon(method.currency)} size={48} style={{ alignSelf: 'center' }} />
    <TextField
      label="Network"
      value={method.networkName}
      editable={false}
      style={{ marginTop: 20, marginBottom: 16 }}
    />
    <Divider />
    <WalletAddress currency={method.currency} address={address} />
    <Divider />
    <Box
      alignSelf="center"
      my={16}
      // The quiet ground that cameras look for.
      p={24}
      borderWidth={1}
      borderColor="offWhite0003"
      borderRadius="xl"
    >
      <QrCode text={address} />
    </Box>
    <Warning text={WARNING_TEXT} />
    <Box mt="m">
      <SummaryBox
        rows={[
          { label: 'Duration', value: method.timeline },
          { label: 'Transaction fee', value: transactionFee },
        ]}
      />
    </Box>
    <ConfirmationModal />
  </>
)

/** The address stands there whole, so that it can be compared with the one pasted elsewhere. */
function WalletAddress({ currency, address }: { currency: string; address: string }) {
  const handleCopy = () => {
    copyToClipboard(address)
    firebaseAnalytics.logEvent('copy_item', {
      origin_screen_name: 'Wallet address',
      item_name: 'address',
    })
  }

  return (
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Box flex={1}>
        <Text variant="body-13-regular" color="soft-tect">
          {currency} Wallet address
        </Text>
        <Text variant="body-17-regular" mt={2}>
          {address}
        </Text>
      </Box>
      <Touchable hitSlop={6} onPress={handleCopy}>
        <Box
          flexDirection="row"
          alignItems="center"
          gap={6}
          px={12}
          py={6}
          bg="teal004"
          borderRadius={20}
        >
          <Icon name="copy" size={16} />
          <Text variant="links-15-bold" color="primary">
            Copy
          </Text>
        </Box>
      </Touchable>
    </Box>
  )
}

/** Opens by itself, once per visit. */
function ConfirmationModal() {
  const [isOpen, { off: close }] = useToggle(true)

  return (
    <DynamicModal hideHeader type="content" isModalOpen={isOpen} toggleModalVisibility={close}>
      <Touchable aria-label="Close" hitSlop={8} style={{ alignSelf: 'flex-end' }} onPress={close}>
        <Icon name="close-icon-bold" size={36} />
      </Touchable>
      <Box alignItems="center" mb="l">
        <Icon name="warning-2" size={68} />
        <Text textAlign="center" mt={20} px="s">
          {WARNING_TEXT}
        </Text>
      </Box>
      <Button text="Okay, got it" onPress={close} />
    </DynamicModal>
  )
}
