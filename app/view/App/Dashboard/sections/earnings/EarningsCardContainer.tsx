import type { ReactNode, Ref } from 'react'
import { ImageBackground, type View } from 'react-native'

import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import { EnvConfig } from '@/services/config'

const WEBSITE = EnvConfig.WEBSITE_BASE_URL.replace(/^https?:\/\//, '').toUpperCase()
const isNarrow = screenWidth < 375

type Props = {
  /** What is shared as a picture. */
  ref: Ref<View>
  monthRange: string
  children: ReactNode
}

/** One face of the card. */
export const EarningsCardContainer = ({ ref, monthRange, children }: Props) => (
  <Box ref={ref} collapsable={false}>
    <ImageBackground source={require('@/assets/images/earnings-background.png')}>
      {/* One height for both faces, whatever they show. */}
      <Box height={290} px={33} justifyContent="center">
        {children}
      </Box>
      <Box
        flexDirection="row"
        alignItems="flex-end"
        justifyContent="space-between"
        gap="s"
        bg="primary"
        px={isNarrow ? 12 : 16}
        py={12}
      >
        <LabelValue label="QUARTERLY" value={monthRange} />
        <LabelValue label="VISIT" value={WEBSITE} />
        <Icon name="kova-logo-medium" width={64} height={19.2} />
      </Box>
    </ImageBackground>
  </Box>
)

const LabelValue = ({ label, value }: { label: string; value: string }) => (
  <Box flexShrink={1}>
    <Text variant="body-12-regular" fontSize={11} color="teal003">
      {label}
    </Text>
    <Text
      variant="button-14-medium"
      fontSize={isNarrow ? 10 : 11}
      color="teal004"
      numberOfLines={1}
    >
      {value}
    </Text>
  </Box>
)
