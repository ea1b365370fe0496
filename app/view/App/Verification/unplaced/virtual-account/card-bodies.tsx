import type { ReactNode } from 'react'

import { Icon } from '@/components/icons'
import { Box, Circle, Text, Touchable } from '@/components/primitives'

type PressProps = { onPress: () => void }

export const RequestVirtualAccount = ({ onPress }: PressProps) => (
  <VirtualAccountContainer onPress={onPress}>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Icon name="virtual-accounts-flag" ignoreSize />
      <Circle size={40} bg="background">
        <Icon name="plus-dark-outline" size={18} />
      </Circle>
    </Box>
    <Text variant="header-h3-18-reg" mt={12}>
      Request Multi-currency account
    </Text>
    <Text variant="reg-14-text" color="soft-tect" mt={4}>
      Get a multi-currency account to fund your Kova wallet directly with Dollars, Pounds and Euros.
    </Text>
  </VirtualAccountContainer>
)

type PreviewProps = PressProps & { name?: string; number: string }

export const VirtualAccountPreview = ({ name, number, onPress }: PreviewProps) => (
  <VirtualAccountContainer onPress={onPress}>
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap="s">
      <Icon name="virtual-accounts-flag" ignoreSize />
      <Text variant="links-15-bold">Account details</Text>
    </Box>
    <Box flexDirection="row" mt="m">
      <Column label="Bank name" value={name} />
      <Box width={1} mx={12} bg={{ custom: 'rgba(113, 135, 156, 0.2)' }} />
      <Column label="Account number" value={number} isWhole />
    </Box>
  </VirtualAccountContainer>
)

type ColumnProps = { label: string; value?: string; isWhole?: boolean }

/** The bank's name gives way to the number. */
const Column = ({ label, value, isWhole = false }: ColumnProps) => (
  <Box flexGrow={1} flexShrink={isWhole ? 0 : 1} alignItems="center">
    <Text variant="body-13-regular" color="soft-tect">
      {label}
    </Text>
    <Text variant="num-reg-16" numberOfLines={1}>
      {value}
    </Text>
  </Box>
)

const TINT = { custom: 'rgba(113, 135, 156, 0.05)' }

const VirtualAccountContainer = ({ onPress, children }: PressProps & { children: ReactNode }) => (
  <Touchable onPress={onPress}>
    <Box bg={TINT} borderWidth={1} borderColor={TINT} borderRadius="xl" p="m">
      {children}
    </Box>
  </Touchable>
)
