/*
 * Sets a label against a value, which may be text, a node of the caller's or both, with a line
 * below.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { commonStyles } from '@/components/theme'
import { useTheme } from '@/components/theme/palette'
import { Text } from '@/components/ui-kit/text/Text'

type Props = {
  leftText?: string
  rightText?: string
  /** Stands after the text on the right. */
  rightContent?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A label and its value in a summary. */
export function Row({ leftText, rightText, rightContent, style }: Props) {
  const { theme } = useTheme()

  // An empty rightText counts as absent. The ternary yields null for it, where && would pass the
  // empty string itself into the View.
  return (
    <View style={[styles.row, { borderBottomColor: theme.lightGrey }, style]}>
      <Text type="reg-17-main" variant="light" style={styles.label}>
        {leftText}
      </Text>
      {rightText ? (
        <Text type="num-15-reg" variant="dark" style={styles.value}>
          {rightText}
        </Text>
      ) : null}
      {rightContent}
    </View>
  )
}

/**
 * The shared styles are spread first so that the entries after them win. The value may shrink, so
 * a long one wraps within the width that the label leaves.
 */
const styles = StyleSheet.create({
  row: {
    ...commonStyles.spaceBetween,
    ...commonStyles.marginSpacing,
    alignItems: 'center',
    gap: 12,
    paddingBottom: 15,
    borderBottomWidth: 1,
  },
  // Keeps its words whole beside a long value.
  label: { flexShrink: 0, maxWidth: '60%' },
  value: { flexShrink: 1, textAlign: 'right' },
})
