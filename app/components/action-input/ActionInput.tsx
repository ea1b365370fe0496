import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { P } from '@/components/typography'

type Props = {
  /** Shows until there is a value. */
  label: string
  value?: string
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  onPress: () => void
}

/** Looks like a field, and opens something to choose from. */
export function ActionInput({ label, value = '', leftIcon, rightIcon, onPress }: Props) {
  const { theme } = useTheme()

  return (
    <Touchable
      aria-label={`${label} ${value}`.trim()}
      style={[styles.frame, { borderColor: value ? theme.primaryColor : 'rgba(8, 152, 160, 0.2)' }]}
      onPress={onPress}
    >
      {leftIcon}
      <View style={styles.text}>
        <P text={value || label} type={value ? 'primary' : 'dark'} numberOfLines={1} />
      </View>
      {rightIcon}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  frame: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5,
  },
  text: { flex: 1 },
})
