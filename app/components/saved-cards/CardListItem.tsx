import type { SavedCard } from '@/api/types/money'
import { OptionRow } from '@/components/option-row/OptionRow'

import { CardCircleText } from './CardCircleText'

type Props = { card: SavedCard; onPress: () => void }

export const CardListItem = ({ card, onPress }: Props) => (
  <OptionRow
    iconName={card.type.toLowerCase()}
    name={<CardCircleText text={card.last4} />}
    description={`Expires ${card.expiryMonth}/${card.expiryYear}`}
    onPress={onPress}
  />
)
