import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { Glyph } from '@/components/icons'
import { Touchable, type TouchableProps } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { P } from '@/components/typography'

type Props = TouchableProps & {
  /** `false` is a refusal, `null` an answer to come. */
  isChecked?: boolean | null
  text: string
  textStyle?: StyleProp<TextStyle>
  isClickable?: boolean
  checkboxStyle?: StyleProp<ViewStyle>
}

export function Checkbox({
  isChecked,
  text,
  textStyle,
  isClickable = true,
  checkboxStyle,
  ...props
}: Props) {
  const { theme } = useTheme()
  const fill =
    isChecked === true
      ? theme.primaryColor
      : isChecked === false
        ? theme.error
        : theme.secondaryColor
  const hasBorder = isChecked === true || isChecked === null

  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked === null ? 'mixed' : isChecked === true}
      hitSlop={12}
      disabled={!isClickable}
      style={styles.row}
      {...props}
    >
      <View
        style={[
          styles.box,
          { backgroundColor: fill },
          hasBorder && { borderWidth: 1, borderColor: theme.primaryColor },
          checkboxStyle,
        ]}
      >
        {typeof isChecked === 'boolean' && (
          <Glyph
            name={isChecked ? 'ios-checkmark' : 'ios-close'}
            size={12}
            color={theme.primarySurface}
          />
        )}
      </View>
      <P text={text} fontsize={12} fontWeight="300" style={textStyle} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 15 },
  box: {
    width: 15,
    height: 15,
    borderRadius: 7.5,
    marginRight: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
