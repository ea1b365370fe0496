import { Box, Text } from '@/components/primitives'

type Props = {
  /** Shown as it is given. */
  processingFee?: string | number
}

export function ProcessingFee({ processingFee = '0.00' }: Props) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={48}
      px="m"
      bg="grey1"
      borderRadius="l"
    >
      <Text variant="body-13-regular" color="soft-tect">
        Processing fee
      </Text>
      <Text variant="num-reg-15">{processingFee}</Text>
    </Box>
  )
}
