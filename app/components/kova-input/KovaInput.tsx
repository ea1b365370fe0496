import { type ReactNode, useRef, useState } from 'react'
import {
  type BlurEvent,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import type { CountryCallingInfo } from '@/components/country-data/calling-codes'
import { FieldFrame } from '@/components/field/FieldFrame'
import { FieldInput } from '@/components/field/FieldInput'
import { Box, Text, Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { colors, motion } from '@/components/theme/tokens'
import { useIsAutofilled } from '@/platform/useIsAutofilled'

import { CallingCode } from './CallingCode'

type Props = Omit<TextInputProps, 'style'> & {
  label?: string
  /** For the typed text as well. */
  labelStyle?: StyleProp<TextStyle>
  hasErrors?: boolean
  style?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  /** Before the text and a line. */
  leftContent?: string
  /** Right before the text. */
  leftText?: string
  includePhoneCountryCode?: boolean
  /** The calling code to begin with. */
  selectableLeftContent?: string
  /** Called with the country of that code at first, and with each chosen one. */
  getCountry?: (country: CountryCallingInfo) => void
  hasIcon?: boolean
  Icon?: ReactNode
  /** Shows the placeholder once the label has moved out of its way. */
  usePlaceholder?: boolean
  /** Makes it a button that shows the value. */
  isPressable?: boolean
  onPress?: () => void
  /** Unlike `onBlur` it does not take the place of the field's own handler. */
  handleBlur?: (event: BlurEvent) => void
}

export function KovaInput({
  value,
  label = '',
  labelStyle,
  hasErrors = false,
  style,
  inputStyle,
  leftContent,
  leftText,
  includePhoneCountryCode = false,
  selectableLeftContent = '',
  getCountry,
  hasIcon = false,
  Icon,
  usePlaceholder = false,
  placeholder,
  isPressable = false,
  onPress,
  handleBlur,
  ...props
}: Props) {
  const { theme } = useTheme()
  const input = useRef<TextInput>(null)
  const isAutofilled = useIsAutofilled(input)
  const [isFocused, setIsFocused] = useState(false)
  const textX = leftText ? 4 : 16
  const borderColor = hasErrors ? theme.error : colors.offWhiteLight

  return (
    <FieldFrame
      label={label}
      isLabelRaised={isFocused || isAutofilled || value !== ''}
      labelStyle={[styles.label, labelStyle]}
      labelDuration={motion.calm}
      onLabelPress={() => (isPressable ? onPress?.() : input.current?.focus())}
      before={
        (leftContent || includePhoneCountryCode || leftText) && (
          <>
            {leftContent ? (
              <Box style={styles.leftContent}>
                <Text variant="body-17-regular">{leftContent}</Text>
              </Box>
            ) : null}
            {includePhoneCountryCode && (
              <CallingCode callingCode={selectableLeftContent} onChange={getCountry} />
            )}
            {leftText ? <Text ml="m">{leftText}</Text> : null}
          </>
        )
      }
      after={hasIcon && <Box mr="m">{Icon}</Box>}
      textX={textX}
      style={[
        styles.frame,
        { borderColor },
        // Around the border, so that nothing inside moves.
        isFocused && { boxShadow: `0 0 0 1px ${borderColor}` },
        style,
      ]}
    >
      {isPressable ? (
        <Touchable
          aria-label={`${label} ${value ?? ''}`.trim()}
          style={styles.button}
          onPress={onPress}
        >
          <Text style={[styles.text, inputStyle, labelStyle]}>{value}</Text>
        </Touchable>
      ) : (
        <FieldInput
          aria-label={label || placeholder}
          autoCorrect={false}
          placeholder={usePlaceholder && isFocused && value === '' ? placeholder : undefined}
          onFocus={() => setIsFocused(true)}
          onBlur={(event) => {
            setIsFocused(false)
            handleBlur?.(event)
          }}
          {...props}
          ref={input}
          value={value}
          style={[styles.text, { paddingLeft: textX }, inputStyle, labelStyle]}
        />
      )}
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  frame: { height: 55, marginTop: 35, borderRadius: 5 },
  label: { fontFamily: 'DMSans-Medium', color: 'rgba(1, 34, 36, 0.8)' },
  text: { height: '100%', paddingHorizontal: 16, fontFamily: 'DMSans-Medium', fontWeight: '600' },
  button: { flex: 1, justifyContent: 'center' },
  leftContent: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRightWidth: 1,
    borderColor: colors.offWhiteLight,
  },
})
