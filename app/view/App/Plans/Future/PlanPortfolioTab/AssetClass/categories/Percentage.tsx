import type { ReactNode } from 'react'

import { Box, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type BadgeProps = { color?: string; children: ReactNode }

export const Badge = ({ color, children }: BadgeProps) => (
  <Box px="s" py={4} borderRadius={4} bg={color ? { custom: color } : 'offWhite0003'}>
    <Text variant="body-13-regular">{children}</Text>
  </Box>
)

type Props = { value: number | string; unit?: string }

/** What a class earns. A loss is no gain with a sign before it. */
export const Percentage = ({ value, unit = '%' }: Props) => {
  const isLoss = Number(value) < 0

  return (
    <Badge color={isLoss ? colors.lightRed : `${colors.teal001}1A`}>
      {!isLoss && (
        <Text color="teal003" fontWeight="700">
          +{' '}
        </Text>
      )}
      {value}
      {unit}
    </Badge>
  )
}
