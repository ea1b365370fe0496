import { Box, Divider, Text, type TextProps } from '@/components/primitives'

type Props = {
  label: string
  /** Without one there is no line. */
  value?: string
  /** Of the value. */
  color?: TextProps['color']
  /** Leaves out the line below. */
  isLast?: boolean
}

/** A line of a summary. */
export function Pair({ label, value, color, isLast = false }: Props) {
  if (!value) return null
  return (
    <>
      {/* A value that is too long to stand beside its label gets a line of its own. */}
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" cg="m" py="m">
        {/* Keeps its words whole: phones would shrink it below the longest. */}
        <Text color="soft-tect" flexShrink={0} maxWidth="60%">
          {label}
        </Text>
        <Text variant="num-reg-16" color={color} textAlign="right" flexGrow={1} flexShrink={1}>
          {value}
        </Text>
      </Box>
      {!isLast && <Divider />}
    </>
  )
}
