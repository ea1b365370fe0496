import { Box, Divider, Text } from '@/components/primitives'

type Props = { label: string; value?: string }

/** A line of a summary. */
export function Pair({ label, value }: Props) {
  return (
    <>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={16} py="m">
        <Text color="soft-tect" flexShrink={0} maxWidth="60%">
          {label}
        </Text>
        <Text variant="num-reg-16" numberOfLines={1} flexShrink={1}>
          {value}
        </Text>
      </Box>
      <Divider />
    </>
  )
}
