import type { ReactElement, RefObject } from 'react'
import { Image, type RefreshControlProps, type ScrollView } from 'react-native'

import { Button } from '@/components/buttons/Button'
import { ILLUSTRATION_IMAGES } from '@/components/illustrations/pictures'
import { Box, Text } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'
import { Entrance } from '@/platform/entrance'
import { Gradient } from '@/platform/gradient'
import { GUTTER } from '@/view/App/VirtualCard/gutter'

type Props = {
  isInFront: boolean
  getCard: () => void
  innerRef: RefObject<ScrollView | null>
  refreshControl: ReactElement<RefreshControlProps>
}

/** Invites the user to get a card. */
export const NewVirtualCard = ({ isInFront, getCard, innerRef, refreshControl }: Props) => (
  <Screen
    unsafe
    preset="scroll"
    innerRef={innerRef}
    refreshControl={refreshControl}
    style={{ flexGrow: 1, paddingHorizontal: GUTTER, paddingTop: 24, paddingBottom: 16 }}
    footer={
      <Box px={GUTTER} pt="m" pb="m">
        <Button text="Get your card" onPress={getCard} />
      </Box>
    }
  >
    {/* On small phones the card on its stage shrinks. */}
    <Gradient
      colors={['#D6EEF0', '#F3FAFB']}
      style={{ flexGrow: 1, flexBasis: 170, maxHeight: 380, borderRadius: 16, padding: 16 }}
    >
      <Entrance
        animation={isInFront ? 'flipInX' : 'flipOutX'}
        style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}
      >
        <Image
          source={ILLUSTRATION_IMAGES.virtualCardPlaceHolder}
          resizeMode="contain"
          style={{ width: 283, maxWidth: '100%', height: 210, maxHeight: '100%' }}
        />
      </Entrance>
    </Gradient>
    <Text role="heading" variant="header-h1-24-bold" textAlign="center" mt="l">
      Your Kova virtual card is here!
    </Text>
    <Text color="soft-tect" textAlign="center" mt="s" px={20}>
      Make payments online and perform international transactions with your Kova virtual dollar
      card.
    </Text>
  </Screen>
)
