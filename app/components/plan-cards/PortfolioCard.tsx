import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { Text } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { useTheme } from '@/components/theme/palette'
import { getEmoji } from '@/services/helpers/getEmoji'

const RISK_EMOJI = { high: 'fire', medium: 'star2', low: 'evergreen_tree' }

type Props = {
  heading: string
  value: string
  type?: 'large' | 'small'
  /** Of risk, shown as an emoji after the value. */
  level?: keyof typeof RISK_EMOJI | ''
  cardStyle?: StyleProp<ViewStyle>
  cardTitleStyle?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A figure under its heading. */
export function PortfolioCard({
  heading,
  value,
  type = 'small',
  level,
  cardStyle,
  cardTitleStyle,
  textStyle,
}: Props) {
  const { theme } = useTheme()

  return (
    <View
      style={[
        styles.card,
        { width: getComputedWidth(type === 'large' ? 160 : 70), backgroundColor: theme.lightText },
        cardStyle,
      ]}
    >
      <Text variant="body-13-regular" color="soft-tect" style={cardTitleStyle}>
        {heading}
      </Text>
      <View style={styles.value}>
        <Text variant="bold-18" style={[{ color: theme.tertiaryColor }, textStyle]}>
          {value}
        </Text>
        {level ? <Text containsEmoji>{getEmoji(RISK_EMOJI[level])}</Text> : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    // Two large ones share the row of a small phone.
    flexShrink: 1,
    justifyContent: 'center',
    paddingHorizontal: getComputedWidth(10),
    paddingVertical: getComputedHeight(10),
    borderRadius: 8,
  },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginTop: 6 },
})
