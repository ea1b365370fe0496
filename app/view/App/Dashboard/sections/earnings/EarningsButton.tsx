import dayjs from 'dayjs'

import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors, spacing, textVariants } from '@/components/theme/tokens'
import { logEvent } from '@/services/analytics'
import { useToggle } from '@/services/useToggle'

import { EarningsModalContent } from './EarningsModalContent'

/** Offers the month's earnings on its last three days. */
export function EarningsButton() {
  const [isOpen, sheet] = useToggle()
  const today = dayjs()
  if (today.date() < today.daysInMonth() - 2) return null

  const handlePress = () => {
    logEvent('open_earnings_summary')
    sheet.on()
  }

  return (
    <>
      <Touchable
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: 11,
          marginBottom: spacing.l,
          paddingHorizontal: 15,
          paddingVertical: 12,
          borderRadius: 12,
          borderWidth: 1,
          borderColor: colors.offWhiteLight,
        }}
        onPress={handlePress}
      >
        <Icon name="step" size={37} />
        <Box flex={1}>
          <Text variant="num-reg-15">See your {today.format('MMMM')} Earning Summary</Text>
          <Box flexDirection="row" alignItems="center" gap={5} mt={2}>
            <Icon name="calendar2" size={13} />
            <Text variant="body-12-regular" color="primary" uppercase>
              {today.format('MMMM YYYY')}
            </Text>
          </Box>
        </Box>
        <Icon name="arrow-right" size={14} />
      </Touchable>
      <DynamicModal
        isModalOpen={isOpen}
        toggleModalVisibility={sheet.off}
        type="fixedHeight"
        height="95%"
        headerText="Your Earning"
        headerTextStyle={textVariants['header-h1-24-bold']}
        showVerticalScrollIndicator={false}
      >
        <EarningsModalContent />
      </DynamicModal>
    </>
  )
}
