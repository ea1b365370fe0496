import { Pressable, StyleSheet, Text } from 'react-native'

import { colors, controls, faces, spacing, textVariants } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'

type Props = {
  text: string
  look?: keyof typeof looks
  disabled?: boolean
  onPress: () => void
}

/** The button of panels that adapters draw themselves; it looks like those of the screens. */
export function PanelButton({ text, look = 'primary', disabled = false, onPress }: Props) {
  const { color, backgroundColor } = looks[look]
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor },
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <Text style={[styles.label, { color }]}>{text}</Text>
    </Pressable>
  )
}

const looks = {
  primary: { color: colors.white, backgroundColor: colors.teal001 },
  secondary: { color: colors.primary, backgroundColor: colors.offWhite0003 },
  plain: { color: colors.primary, backgroundColor: colors.transparent },
}

const styles = StyleSheet.create({
  button: {
    minHeight: controls.height,
    paddingHorizontal: spacing.m,
    borderRadius: controls.radius,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
  label: typeface({
    ...textVariants['button-15-bold'],
    fontFamily: faces.text[700],
    fontSize: 16,
  }),
})
