import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import type { SavedCard } from '@/api/types/money'
import { Icon, serverIcon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { CardCircleText } from '@/components/saved-cards/CardCircleText'
import { colors } from '@/components/theme/tokens'

type Props = { defaultCard?: SavedCard; onPress: () => void }

/** The card that pays where the wallet cannot, or the way to one. */
export const RenderCardDisplay = ({ defaultCard, onPress }: Props) =>
  defaultCard ? (
    <CardBlock
      title="Linked card"
      text="We’ll charge this card if your balance is too low to Auto-Invest."
    >
      <Icon name={serverIcon(defaultCard.type)} size={30} />
      <CardCircleText text={defaultCard.last4} />
      <Icon name="grey-arrow" size={14} />
    </CardBlock>
  ) : (
    <CardBlock title="No linked card" text="You haven’t linked a card to add money.">
      <Touchable hitSlop={8} style={styles.pill} onPress={() => onPress()}>
        <Text variant="button-14-medium" color="white">
          Add card
        </Text>
        <Icon name="white-arrow" size={10} />
      </Touchable>
    </CardBlock>
  )

type BlockProps = { title: string; text: string; children: ReactNode }

const CardBlock = ({ title, text, children }: BlockProps) => (
  <Box py="m">
    <Box flexDirection="row" alignItems="center" gap={8} minHeight={32}>
      <Text color="soft-tect" flex={1}>
        {title}
      </Text>
      {children}
    </Box>
    <Text variant="body-13-regular" color="soft-tect" maxWidth={300} mt={4}>
      {text}
    </Text>
  </Box>
)

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 20,
    backgroundColor: colors.primary,
  },
})
