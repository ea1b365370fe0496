import { type ReactNode, useImperativeHandle, useRef, useState } from 'react'
import type { StyleProp, TextInput, TextStyle, ViewStyle } from 'react-native'

import { useTheme } from '@/components/primitives'
import { useIsAutofilled } from '@/platform/useIsAutofilled'

import { FieldError } from './FieldError'
import { FieldFrame } from './FieldFrame'
import { FieldInput, type FieldInputProps } from './FieldInput'

export type FramedFieldProps = Omit<FieldInputProps, 'style'> & {
  label?: string
  /** For the typed text as well. */
  labelStyle?: StyleProp<TextStyle>
  errorText?: string
  style?: StyleProp<ViewStyle>
  before?: ReactNode
  after?: ReactNode
}

/** A text input whose frame shows its state, with the error below. */
export function FramedField({
  ref,
  label,
  labelStyle,
  errorText,
  style,
  before,
  after,
  value,
  editable = true,
  onFocus,
  onBlur,
  ...props
}: FramedFieldProps) {
  const { colors } = useTheme()
  const input = useRef<TextInput>(null)
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, [])
  const isAutofilled = useIsAutofilled(input)
  const [hasFocus, setHasFocus] = useState(false)
  const isFocused = hasFocus && editable
  const isActive = isFocused || isAutofilled || Boolean(value)

  return (
    <>
      <FieldFrame
        label={label}
        isLabelRaised={isActive}
        labelStyle={[
          { color: isActive && editable ? colors.primary : colors['soft-tect'] },
          labelStyle,
        ]}
        onLabelPress={() => input.current?.focus()}
        before={before}
        after={after}
        style={[
          {
            borderRadius: 6,
            borderColor: isFocused ? colors.primary : errorText ? colors.red : colors.offWhiteLight,
          },
          style,
        ]}
      >
        <FieldInput
          aria-label={label || props.placeholder}
          {...props}
          ref={input}
          value={value}
          editable={editable}
          onFocus={(event) => {
            setHasFocus(true)
            onFocus?.(event)
          }}
          onBlur={(event) => {
            setHasFocus(false)
            onBlur?.(event)
          }}
          style={[{ minHeight: 52, paddingHorizontal: 16, fontFamily: 'DMSans-Bold' }, labelStyle]}
        />
      </FieldFrame>
      {errorText ? <FieldError>{errorText}</FieldError> : null}
    </>
  )
}
