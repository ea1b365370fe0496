import type { ReactNode } from 'react'

import type { SavedCard } from '@/api/types/money'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

import { CardCircleText } from './CardCircleText'

type Props = { card: SavedCard; onPress: () => void }

export const CardListItem = ({ card, onPress }: Props) => (
  <CardRow
    icon={card.type.toLowerCase()}
    title={<CardCircleText text={card.last4} />}
    text={`Expires ${card.expiryMonth}/${card.expiryYear}`}
    onPress={onPress}
  />
)

type RowProps = { icon: string; title: ReactNode; text: string; onPress: () => void }

export const CardRow = ({ icon, title, text, onPress }: RowProps) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Icon name={icon} size={40} />
      <Box flex={1}>
        {title}
        <Text color="soft-tect">{text}</Text>
      </Box>
      <Icon name="grey-arrow" size={14} color={colors.offWhite0004} />
    </Box>
  </Touchable>
)
