import { type ReactNode, useState } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import { useToggle } from '@/api/app-hooks/useToggle'
import { FieldError } from '@/components/field/FieldError'
import { Icon } from '@/components/icons'
import { Box, type BoxProps, Text, Touchable } from '@/components/primitives'
import { getComputedWidth } from '@/components/theme'
import { DatePickerSheet } from '@/platform/datePicker'

type Props = BoxProps & {
  /** The caller's: a prompt at first, then the chosen date. */
  label?: string
  labelStyle?: StyleProp<TextStyle>
  /** Where the picker opens first. */
  defaultDate?: Date
  minimumDate?: Date
  maximumDate?: Date
  onDateChange: (date: Date) => void
  errorText?: string
  icon?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function DatePicker({
  label,
  labelStyle,
  defaultDate,
  minimumDate,
  maximumDate,
  onDateChange,
  errorText,
  icon = <Icon name="calendar" size={getComputedWidth(24)} />,
  style,
  ...boxProps
}: Props) {
  const [isOpen, { on, off }] = useToggle()
  const [date, setDate] = useState(() => defaultDate ?? new Date())

  return (
    <>
      <Touchable aria-label={label} style={style} onPress={on}>
        <Box
          flexDirection="row"
          alignItems="center"
          borderWidth={1}
          borderColor={errorText ? 'red' : 'offWhiteLight'}
          borderRadius={getComputedWidth(6)}
          {...boxProps}
        >
          <Text
            variant="button-15-bold"
            color="soft-tect"
            flex={1}
            p={getComputedWidth(16)}
            style={labelStyle}
          >
            {label}
          </Text>
          <Box px={getComputedWidth(12)}>{icon}</Box>
        </Box>
        {errorText ? <FieldError>{errorText}</FieldError> : null}
      </Touchable>
      <DatePickerSheet
        visible={isOpen}
        date={date}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onCancel={off}
        onConfirm={(chosen) => {
          setDate(chosen)
          onDateChange(chosen)
          off()
        }}
      />
    </>
  )
}
