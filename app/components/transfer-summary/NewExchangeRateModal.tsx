import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Info } from '@/components/info/Info'
import { Divider, Text } from '@/components/primitives'

import { RateRow } from './RateRow'

type Props = {
  isVisible: boolean
  toggleVisibility: () => void
  /** What the button does in place of closing the sheet. */
  onPress?: () => void
  onDismiss?: () => void
  buyRate?: number | string
  sellRate?: number | string
  /** A code or a name. */
  currency?: string
  currencySymbol?: string
}

export function NewExchangeRateModal({
  isVisible,
  toggleVisibility,
  onPress = toggleVisibility,
  onDismiss,
  buyRate,
  sellRate,
  currency,
  currencySymbol = '',
}: Props) {
  return (
    <DynamicModal
      type="content"
      headerText="About Exchange Rates"
      isModalOpen={isVisible}
      toggleModalVisibility={toggleVisibility}
      onDismiss={onDismiss}
    >
      {currency === 'KES' && (
        <Info
          text="Kindly note that we round up your funding figures as processing fees from our providers."
          backgroundColor="teal004"
          mt="none"
        />
      )}
      <Divider />
      <RateRow
        title="USD Buy Rate"
        rate={`${currencySymbol}${buyRate ?? '-'}`}
        text="We buy US dollars at this rate"
      />
      <RateRow
        title="USD Sell Rate"
        rate={`${currencySymbol}${sellRate ?? '-'}`}
        text={`We buy ${currency} at this rate`}
      />
      <Text variant="body-12-regular" color="soft-tect" textAlign="center" my="l" px="s">
        These exchange rates are provided by independent third parties who handle fund conversions
        at the prevailing parallel rates and are not set, or controlled by Kova. They are subject to
        change based on market trends.
      </Text>
      <Button text="Accept & Continue" onPress={() => onPress()} />
    </DynamicModal>
  )
}
