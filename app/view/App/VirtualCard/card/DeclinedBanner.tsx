import { Button } from '@/components/buttons/Button'
import { Box, Text } from '@/components/primitives'
import { GUTTER } from '@/view/App/VirtualCard/gutter'

type Props = { count: number; isAutoFunded: boolean; onAutoFund: () => void }

/** Warns before declined payments lock the card, which the third one does. */
export const DeclinedBanner = ({ count, isAutoFunded, onAutoFund }: Props) => (
  <Box mx={GUTTER} borderRadius="l" overflow="hidden">
    <Box
      flexDirection="row"
      gap={8}
      px="m"
      py={10}
      bg={{ custom: 'rgb(254, 242, 242)' }}
      borderBottomWidth={1}
      borderColor={{ custom: 'rgb(254, 202, 202)' }}
    >
      <Text color="red" fontWeight="500">
        {count} / 3
      </Text>
      <Text color="red">Declined transactions</Text>
    </Box>
    <Box p="m" gap={12} bg={{ custom: 'rgb(248, 250, 252)' }}>
      <Text variant="body-13-regular">
        {isAutoFunded
          ? 'You had a declined transaction due to low card balance. Please keep your card funded to ensure it remains active.'
          : 'Please keep your card funded to ensure it remains active. We recommend setting up auto-fund for this.'}
      </Text>
      {!isAutoFunded && (
        <Button
          text="Auto-fund your card"
          style={{ backgroundColor: 'rgb(166, 132, 218)', padding: 12 }}
          onPress={onAutoFund}
        />
      )}
    </Box>
  </Box>
)
