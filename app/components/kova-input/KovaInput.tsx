import type { ReactNode } from 'react'
import { type BlurEvent, StyleSheet } from 'react-native'

import { FieldDivider } from '@/components/field/FieldDivider'
import { FieldFrame } from '@/components/field/FieldFrame'
import { FramedField, type FramedFieldProps } from '@/components/field/FramedField'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import type { CountryCallingInfo } from '@/services/country-data/calling-codes'

import { CallingCode } from './CallingCode'

type Props = Omit<FramedFieldProps, 'errorText' | 'before' | 'after' | 'textX'> & {
  hasErrors?: boolean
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
  usePlaceholder?: boolean
  /** Makes it a button that shows the value. */
  isPressable?: boolean
  onPress?: () => void
  handleBlur?: (event: BlurEvent) => void
}

export function KovaInput({
  hasErrors = false,
  leftContent,
  leftText,
  includePhoneCountryCode = false,
  selectableLeftContent = '',
  getCountry,
  hasIcon = false,
  Icon,
  usePlaceholder = false,
  isPressable = false,
  onPress,
  handleBlur,
  ...props
}: Props) {
  const { label = '', value = '', labelStyle, inputStyle, placeholder } = props
  const frame = {
    before: (leftContent || includePhoneCountryCode || leftText) && (
      <>
        {leftContent ? (
          <>
            <Text variant="body-17-regular" mx="m">
              {leftContent}
            </Text>
            <FieldDivider />
          </>
        ) : null}
        {includePhoneCountryCode && (
          <CallingCode callingCode={selectableLeftContent} onChange={getCountry} />
        )}
        {leftText ? <Text ml="m">{leftText}</Text> : null}
      </>
    ),
    after: hasIcon && <Box mr="m">{Icon}</Box>,
    textX: leftText ? 4 : 16,
    style: [styles.frame, hasErrors && { borderColor: colors.red }, props.style],
  }

  if (isPressable) {
    return (
      <FieldFrame
        {...frame}
        label={label}
        labelStyle={labelStyle}
        isLabelRaised={value !== ''}
        onLabelPress={onPress}
      >
        <Touchable aria-label={`${label} ${value}`.trim()} style={styles.button} onPress={onPress}>
          <Text fontFamily="DMSans-Bold" fontSize={16} style={[inputStyle, labelStyle]}>
            {value}
          </Text>
        </Touchable>
      </FieldFrame>
    )
  }

  return (
    <FramedField
      aria-label={label || placeholder}
      autoCorrect={false}
      {...props}
      {...frame}
      placeholder={usePlaceholder ? placeholder : undefined}
      onBlur={(event) => {
        handleBlur?.(event)
        props.onBlur?.(event)
      }}
    />
  )
}

const styles = StyleSheet.create({
  frame: { marginTop: 35 },
  button: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
})
