import { Box, Divider, Text } from '@/components/primitives'

export function RateRow({ title, rate, text }: { title: string; rate: string; text: string }) {
  return (
    <>
      <Box py="m">
        <Box flexDirection="row" justifyContent="space-between">
          <Text>{title}</Text>
          <Text variant="num-reg-16">{rate}</Text>
        </Box>
        <Text variant="body-13-regular" color="soft-tect" mt={4}>
          {text}
        </Text>
      </Box>
      <Divider />
    </>
  )
}
