import { StyleSheet } from 'react-native'

import { Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { colors, radii } from '@/components/theme/tokens'
import { Entrance } from '@/platform/entrance'

type Props = {
  /** In months. */
  tenure: string
  activeDuration: string
  onPress: () => void
  /** Its place in a row of three. */
  cardIndex: number
}

const ENTRANCES = ['slideInLeft', 'zoomIn', 'slideInRight'] as const

export function DurationCard({ tenure, activeDuration, onPress, cardIndex }: Props) {
  const isChosen = tenure === activeDuration
  const color = isChosen ? 'white' : 'soft-tect'

  return (
    <Entrance animation={ENTRANCES[cardIndex] ?? 'zoomIn'} duration={850}>
      <Touchable
        role="radio"
        aria-checked={isChosen}
        style={[styles.card, isChosen && styles.chosen]}
        onPress={() => onPress()}
      >
        <Text variant="header-h1-24-bold" fontSize={28} color={color}>
          {tenure}
        </Text>
        <Text color={color}>months</Text>
      </Touchable>
    </Entrance>
  )
}

const styles = StyleSheet.create({
  card: {
    minWidth: getComputedWidth(76),
    minHeight: getComputedHeight(83),
    padding: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.offWhiteLight,
    borderRadius: radii.m,
    backgroundColor: colors.grey1,
  },
  chosen: {
    borderColor: colors.teal001,
    backgroundColor: colors.teal001,
    boxShadow: `0px 8px 16px ${colors.teal001}40`,
  },
})
