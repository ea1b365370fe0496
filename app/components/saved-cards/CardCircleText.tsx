import { Box, Circle, Text, type TextProps } from '@/components/primitives'

type Props = TextProps & { text: string }

/** The last digits of a card, after dots for the others. */
export const CardCircleText = ({ text, ...textProps }: Props) => (
  <Box flexDirection="row" alignItems="center" gap={5}>
    {[0, 1, 2, 3].map((dot) => (
      <Circle key={dot} size={5} bg="neutral-dark-mode" />
    ))}
    <Text variant="num-reg-18" ml={3} {...textProps}>
      {text}
    </Text>
  </Box>
)
