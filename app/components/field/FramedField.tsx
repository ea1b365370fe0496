import { type ReactNode, useImperativeHandle, useRef, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

import { colors } from '@/components/theme/tokens'
import { useIsAutofilled } from '@/platform/useIsAutofilled'

import { FieldError } from './FieldError'
import { FieldFrame } from './FieldFrame'
import { FieldInput, type FieldInputProps } from './FieldInput'

export type FramedFieldProps = Omit<FieldInputProps, 'style'> & {
  label?: string
  /** For the typed text as well. */
  labelStyle?: StyleProp<TextStyle>
  inputStyle?: StyleProp<TextStyle>
  errorText?: string
  style?: StyleProp<ViewStyle>
  before?: ReactNode
  after?: ReactNode
  /** Where the text begins within the input. */
  textX?: number
}

/** A text input whose frame shows its state, with the error below. */
export function FramedField({
  ref,
  label,
  labelStyle,
  inputStyle,
  errorText,
  style,
  before,
  after,
  textX = 16,
  value,
  defaultValue,
  placeholder,
  editable = true,
  multiline = false,
  onChangeText,
  onFocus,
  onBlur,
  ...props
}: FramedFieldProps) {
  const input = useRef<TextInput>(null)
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, [])
  const isAutofilled = useIsAutofilled(input)
  // For a field whose owner does not hold its text.
  const [typed, setTyped] = useState(defaultValue)
  const [hasFocus, setHasFocus] = useState(false)
  const isFocused = hasFocus && editable
  const isFilled = isAutofilled || Boolean(value ?? typed)
  const isActive = isFocused || isFilled

  return (
    // Keeps the error by its field, whatever `gap` the fields have.
    <View>
      <FieldFrame
        label={label}
        isLabelRaised={isActive}
        labelStyle={[!editable && { color: colors['soft-tect'] }, labelStyle]}
        onLabelPress={() => input.current?.focus()}
        isFocused={isFocused}
        isWrong={Boolean(errorText)}
        before={before}
        after={after}
        textX={textX}
        style={style}
      >
        <FieldInput
          aria-label={label || placeholder}
          {...props}
          ref={input}
          value={value}
          defaultValue={defaultValue}
          // Not under the label.
          placeholder={label && !isActive ? undefined : placeholder}
          editable={editable}
          multiline={multiline}
          onChangeText={(text) => {
            setTyped(text)
            onChangeText?.(text)
          }}
          onFocus={(event) => {
            setHasFocus(true)
            onFocus?.(event)
          }}
          onBlur={(event) => {
            setHasFocus(false)
            onBlur?.(event)
          }}
          style={[
            styles.text,
            // A placeholder looks like a label.
            { fontFamily: isFilled ? 'DMSans-Bold' : 'DMSans-SemiBold' },
            multiline && styles.lines,
            { paddingLeft: textX },
            inputStyle,
            labelStyle,
          ]}
        />
      </FieldFrame>
      {errorText ? <FieldError>{errorText}</FieldError> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  text: { paddingRight: 16 },
  // The first line stands where that of a low field does.
  lines: { flexBasis: 'auto', paddingVertical: 16, textAlignVertical: 'top' },
})
