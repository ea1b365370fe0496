import type { ComponentProps, ReactNode } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Glyph } from '@/components/icons'
import { Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { Text } from '@/components/ui-kit/text/Text'

type CheckboxProps = Omit<TouchableProps, 'style'> & {
  checked?: boolean
  /** The label. */
  children?: ReactNode
  checkmarkColor?: ColorValue
  iconProps?: Partial<ComponentProps<typeof Glyph>>
  containerStyle?: StyleProp<ViewStyle>
  checkboxStyle?: StyleProp<ViewStyle>
  /** For the checked box only. */
  checkedboxStyle?: StyleProp<ViewStyle>
}

export function Checkbox({
  checked,
  children,
  checkmarkColor,
  iconProps,
  containerStyle,
  checkboxStyle,
  checkedboxStyle,
  ...props
}: CheckboxProps) {
  const { theme } = useTheme()
  const fill = checked === false ? theme.secondaryColor : theme.primaryColor

  return (
    <Touchable
      role="checkbox"
      aria-checked={checked ?? false}
      hitSlop={11}
      {...props}
      style={[styles.row, containerStyle]}
    >
      <View
        style={[
          styles.box,
          { backgroundColor: fill, borderColor: fill },
          checkboxStyle,
          checked && checkedboxStyle,
        ]}
      >
        {checked && (
          <Glyph
            name="ios-checkmark"
            size={15}
            color={checkmarkColor ?? theme.primarySurface}
            {...iconProps}
          />
        )}
      </View>
      <Text type="r-16-main" style={styles.label}>
        {children}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 15 },
  box: {
    width: 15,
    height: 15,
    marginRight: 7,
    borderWidth: 1,
    borderRadius: 7.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1 },
})
