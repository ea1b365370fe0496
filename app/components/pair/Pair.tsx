import { Box, Divider, Text, type TextProps } from '@/components/primitives'

type Props = {
  label: string
  value?: string
  /** Of the value. */
  color?: TextProps['color']
  /** Leaves out the line below. */
  isLast?: boolean
}

/** A line of a summary. */
export function Pair({ label, value, color, isLast = false }: Props) {
  return (
    <>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={16} py="m">
        {/* Keeps its words whole: phones would shrink it below the longest. */}
        <Text color="soft-tect" flexShrink={0} maxWidth="60%">
          {label}
        </Text>
        <Text variant="num-reg-16" color={color} textAlign="right" flexShrink={1}>
          {value}
        </Text>
      </Box>
      {!isLast && <Divider />}
    </>
  )
}
