import { HASH } from '@/api/app-hooks/useHiddenAmount'
import { useSettings } from '@/api/app-hooks/useSettings'
import type { VirtualCardInfo } from '@/api/money/virtual-card/records'
import { Glyph } from '@/components/icons'
import { formatAmount } from '@/components/money-format/money'
import { Box, Text, Touchable } from '@/components/primitives'
import { getCardType } from '@/components/saved-cards/getCardType'

import { CardPicture } from './CardPicture'

/** The card with its balance. */
export function CardFace({ card }: { card: VirtualCardInfo }) {
  const { isWalletBalanceVisible: isVisible, toggleWalletBalanceDisplay } = useSettings()
  const balance = card.balance === undefined ? '-' : formatAmount(card.balance)

  return (
    <CardPicture
      isDisabled={card.isLocked}
      name={card.isLocked ? 'CARD LOCKED' : card.security.cardName}
      eye={
        <Touchable
          aria-label={isVisible ? 'Hide balances' : 'Show balances'}
          hitSlop={12}
          onPress={toggleWalletBalanceDisplay}
        >
          <Glyph name={isVisible ? 'eye' : 'eye-off'} size={20} color="white" />
        </Touchable>
      }
      brand={getCardType(card.brand, 30)}
    >
      <Box flexDirection="row" gap={3}>
        <Text variant="num-reg-18" color="white" mt={3}>
          $
        </Text>
        <Text variant="header-display-32-reg" color="white" lineHeight={isVisible ? 38 : 24}>
          {isVisible ? balance : HASH}
        </Text>
      </Box>
    </CardPicture>
  )
}
