/*
 * Puts a label on the left and its value on the right, with a line below. The content is built
 * once and placed in either a touchable or a plain view, so both kinds of row look alike but for
 * the chevron.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Glyph } from '@/components/icons'
import { Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { P } from '@/components/typography'

type InformationRowProps = {
  label: ReactNode
  value?: string
  /** Only then are presses reported. */
  clickable?: boolean
  onPress?: () => void
}

export function InformationRow({ label, value, clickable = false, onPress }: InformationRowProps) {
  const { theme } = useTheme()
  const style = [styles.row, { borderColor: theme.lightText }]
  const content = (
    <>
      <View style={styles.label}>
        <P text={label} fontWeight="300" />
      </View>
      <View style={styles.end}>
        <View style={styles.text}>
          <P text={value} fontWeight="300" type="dark" textAlign="right" />
        </View>
        {clickable && <Glyph name="chevron-small-right" size={22} color={theme.primaryTextColor} />}
      </View>
    </>
  )

  // Without clickable the onPress handler is dropped, even if one was given.
  return clickable ? (
    <Touchable onPress={onPress} style={style}>
      {content}
    </Touchable>
  ) : (
    <View style={style}>{content}</View>
  )
}

/**
 * React Native does not shrink views by default, so both end and text need flexShrink: without it
 * on text, a long value would push the chevron out instead of wrapping.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginTop: 15,
    paddingBottom: 15,
    borderBottomWidth: 1,
  },
  // Phones would shrink it below its longest word beside a long value.
  label: { flexShrink: 0, maxWidth: '60%' },
  end: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
})
