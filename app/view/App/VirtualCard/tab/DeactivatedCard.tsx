import { useNavigation } from '@react-navigation/native'

import { Button } from '@/components/buttons/Button'
import { Glyph } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { getCardType } from '@/components/saved-cards/getCardType'
import { Screen } from '@/components/screen/Screen'
import type { FutureWalletStackParams, ScreenProps } from '@/navigation/params'
import { paths } from '@/navigation/paths'
import { CardPicture } from '@/view/App/VirtualCard/card/CardPicture'
import { GUTTER } from '@/view/App/VirtualCard/gutter'

type Props = { cardName: string; cardBrand: string }

/** Follows the end of a card. */
export function DeactivatedCard({ cardName, cardBrand }: Props) {
  const navigation =
    useNavigation<ScreenProps<FutureWalletStackParams, 'WalletScreen'>['navigation']>()

  const requestCard = () => {
    // The next card would otherwise stay behind this one.
    navigation.setParams({ deactivatedCard: undefined, virtualCard: 'virtual-card' })
    navigation.navigate(...paths.wallet({ screen: 'VirtualCardInformation' }))
  }

  return (
    <Screen unsafe preset="scroll" style={{ paddingTop: 24 }}>
      <CardPicture
        isDisabled
        name={cardName}
        eye={<Glyph name="eye-off" size={18} color="white" />}
        brand={getCardType(cardBrand, 30)}
      />
      <Box px={GUTTER} mt="l" gap="l">
        <Text textAlign="center">
          This card has been deactivated. Your funds have been moved to your wallet
        </Text>
        <Button text="Request new card" onPress={requestCard} />
      </Box>
    </Screen>
  )
}
