import type { LegacyRates } from '@/api/types/money'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Divider, Text } from '@/components/primitives'
import { RateRow } from '@/components/transfer-summary/RateRow'

type ExchangeRateModalProps = {
  isModalVisible: boolean
  /** Called by the close icon, the back button and a tap on the backdrop. */
  closeModal: () => void
  /** Once the sheet has left the screen, whatever closed it. */
  onDismiss?: () => void
  /** Does not close the sheet by itself. */
  handleAcceptPress?: () => void
  isLoading?: boolean
  message?: string
  params?: { isCrypto?: boolean }
  showButton?: boolean
  /** Incomplete until they are loaded. */
  rates?: Partial<LegacyRates>
}

/** Explains what a dollar costs in naira. */
export function ExchangeRateModal({
  isModalVisible,
  closeModal,
  onDismiss,
  handleAcceptPress,
  isLoading = false,
  message = 'Funding your Kova in Naira is not an FX purchase. We are simply showing the current value of your investment amount based on prevailing market rates.',
  params,
  showButton = true,
  rates,
}: ExchangeRateModalProps) {
  const isCrypto = params?.isCrypto ?? false

  return (
    <DynamicModal
      type="content"
      headerText={isCrypto ? 'About Crypto Funding' : 'About Exchange Rates'}
      isModalOpen={isModalVisible}
      toggleModalVisibility={closeModal}
      onDismiss={onDismiss}
      buttons={
        showButton ? [{ text: 'Accept & Continue', isLoading, onPress: handleAcceptPress }] : []
      }
    >
      {!isCrypto && (
        <>
          <Divider />
          <RateRow
            title="USD Buy Rate"
            rate={`₦ ${rates?.toUsd ?? '–'}`}
            text="We buy US dollars at this rate"
          />
          <RateRow
            title="USD Sell Rate"
            rate={`₦ ${rates?.toNgn ?? '–'}`}
            text="The current value of your investments in Naira"
          />
        </>
      )}
      <Text variant="body-12-regular" color="soft-tect" textAlign="center" my="l" px="s">
        {message}
      </Text>
    </DynamicModal>
  )
}
