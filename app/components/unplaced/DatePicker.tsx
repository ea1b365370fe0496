import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { FieldError } from '@/components/field/FieldError'
import { FieldFrame } from '@/components/field/FieldFrame'
import { Icon } from '@/components/icons'
import { Text, Touchable } from '@/components/primitives'
import { getComputedWidth } from '@/components/theme'
import { DatePickerSheet } from '@/platform/datePicker'
import { useToggle } from '@/services/useToggle'

type Props = {
  /** The caller's: a prompt at first, then the chosen date. */
  label?: string
  labelStyle?: StyleProp<TextStyle>
  /** On the border: what the date is, once it has taken the prompt's place. */
  raisedLabel?: string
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
  raisedLabel,
  defaultDate,
  minimumDate,
  maximumDate,
  onDateChange,
  errorText,
  icon = <Icon name="calendar" size={getComputedWidth(24)} />,
  style,
}: Props) {
  const [isOpen, { on, off }] = useToggle()
  const [date, setDate] = useState(() => defaultDate ?? new Date())

  return (
    <View style={style}>
      <FieldFrame
        label={raisedLabel}
        isLabelRaised
        onLabelPress={on}
        isFocused={isOpen}
        isWrong={Boolean(errorText)}
      >
        <Touchable
          aria-label={raisedLabel && `${raisedLabel}, ${label}`}
          style={styles.content}
          onPress={on}
        >
          <Text variant="button-15-bold" color="soft-tect" flex={1} style={labelStyle}>
            {label}
          </Text>
          {icon}
        </Touchable>
      </FieldFrame>
      {errorText ? <FieldError>{errorText}</FieldError> : null}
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
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
})
