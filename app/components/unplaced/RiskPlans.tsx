/*
 * Turns a risk level into a word, a colour and an emoji through one table, and sets them above the
 * plan's name and a small picture.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Icon } from '@/components/icons'
import { Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { P } from '@/components/typography'
import { RemoteImage } from '@/platform/remoteImage'
import { getEmoji } from '@/services/helpers/getEmoji'

/**
 * The keys also form the type of riskLevel, so a level added here is at once accepted as a prop.
 * as const keeps each colour a literal, which lets theme[color] be checked against the palette's
 * keys.
 */
const LEVELS = {
  low: { word: 'Low', color: 'primaryColor', emoji: 'evergreen_tree' },
  medium: { word: 'Medium', color: 'warning', emoji: 'star' },
  high: { word: 'High', color: 'error', emoji: 'fire' },
} as const

type Props = {
  name: string
  riskLevel: keyof typeof LEVELS
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A kind of investment with its risk. */
export function RiskPlans({ name, riskLevel, onPress, style }: Props) {
  const { theme } = useTheme()
  const { word, color, emoji } = LEVELS[riskLevel]

  // The name is held to one line so that a long one cannot push the picture down. Both pictures
  // measure 118 by 33, so the layout is the same at each level.
  return (
    <Touchable style={[styles.card, { backgroundColor: theme.lightText }, style]} onPress={onPress}>
      <View style={[styles.header, { borderBottomColor: theme.lightText }]}>
        <P text={`${word} Risk`} fontsize={14} fontWeight="200" style={{ color: theme[color] }} />
        <P text={getEmoji(emoji)} fontsize={11} containsEmoji />
      </View>
      <P text={name} fontsize={14} type="dark" uppercase numberOfLines={1} style={styles.name} />
      {riskLevel === 'high' ? (
        <RemoteImage source={require('@/assets/images/stockss.png')} style={styles.picture} />
      ) : (
        <Icon name="graph" width={118} height={33} />
      )}
    </Touchable>
  )
}

/**
 * The picture fills the inner width exactly: 150 less 16 of padding on either side is 118.
 */
const styles = StyleSheet.create({
  card: { width: 150, height: 148, marginTop: 22, marginRight: 8, padding: 16, borderRadius: 8 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginBottom: 6,
    paddingBottom: 8,
    borderBottomWidth: 1,
  },
  name: { marginTop: 8, marginBottom: 20 },
  picture: { width: 118, height: 33 },
})
