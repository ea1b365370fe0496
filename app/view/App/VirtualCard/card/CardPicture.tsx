import type { ReactNode } from 'react'
import { Image } from 'react-native'

import { ILLUSTRATION_IMAGES } from '@/components/illustrations/pictures'
import { Box, Text } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import { GUTTER } from '@/view/App/VirtualCard/gutter'

type Props = {
  isDisabled: boolean
  name?: string
  eye: ReactNode
  brand: ReactNode
  children?: ReactNode
}

/** The picture's chip stands 24 units from the edge. The texts keep to its line at every width. */
const MARGIN = (24 / 331) * (screenWidth - 2 * GUTTER)

/** A card with what is printed on it. */
export const CardPicture = ({ isDisabled, name, eye, brand, children }: Props) => (
  <Box
    aspectRatio={331 / 211}
    mx={GUTTER}
    p={MARGIN}
    pb={MARGIN - 4}
    justifyContent="space-between"
  >
    <Image
      source={
        isDisabled
          ? ILLUSTRATION_IMAGES.disabledVirtualCardPlaceHolder
          : ILLUSTRATION_IMAGES.virtualCardPlain
      }
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', borderRadius: 10 }}
    />
    <Box flexDirection="row" justifyContent="space-between" gap={24}>
      <Text
        variant="body-13-regular"
        fontWeight="500"
        color="white"
        letterSpacing={2}
        opacity={0.6}
        numberOfLines={2}
        flexShrink={1}
        uppercase
      >
        {name}
      </Text>
      {eye}
    </Box>
    <Box flexDirection="row" justifyContent="space-between" alignItems="center">
      <Box>{children}</Box>
      {brand}
    </Box>
  </Box>
)
