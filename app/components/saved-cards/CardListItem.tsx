import type { SavedCard } from '@/api/types/money'
import { serverIcon } from '@/components/icons'
import { OptionRow } from '@/components/option-row/OptionRow'

import { CardCircleText } from './CardCircleText'
import { cardExpiry } from './cardExpiry'

type Props = { card: SavedCard; onPress: () => void }

export function CardListItem({ card, onPress }: Props) {
  const expiry = cardExpiry(card)
  return (
    <OptionRow
      iconName={serverIcon(card.type || 'card')}
      name={<CardCircleText text={card.last4} />}
      description={expiry && `Expires ${expiry}`}
      onPress={onPress}
    />
  )
}
