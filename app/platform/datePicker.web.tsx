import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { colors, faces, spacing, textVariants } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'
import { asCalendarDays } from '@/platform/calendarDays'
import { Dialog } from '@/platform/dialog.web'
import { useOnClosed } from '@/platform/useOnClosed'

import type { DatePickerSheet as Native } from './datePicker'

export const DatePickerSheet: typeof Native = ({ visible, onCancel, onClosed, ...choice }) => {
  useOnClosed(visible, onClosed)
  return visible && <DateDialog {...asCalendarDays(choice)} onCancel={onCancel} />
}

type Props = ReturnType<typeof asCalendarDays> & { onCancel: () => void }

const FORMAT = 'YYYY-MM-DD'

function DateDialog({ date, minimumDate, maximumDate, onConfirm, onCancel }: Props) {
  // Empty for a day that does not exist: the browser keeps such an entry to itself.
  const [text, setText] = useState(dayjs(date).format(FORMAT))
  const [isConfirming, setIsConfirming] = useState(false)

  const day = dayjs(`${text}T12:00`)
  const problem =
    day.format(FORMAT) !== text
      ? 'Please enter a date'
      : minimumDate && day.isBefore(minimumDate)
        ? `The earliest date is ${dayjs(minimumDate).format('D MMMM YYYY')}`
        : maximumDate && day.isAfter(maximumDate)
          ? `The latest date is ${dayjs(maximumDate).format('D MMMM YYYY')}`
          : undefined

  const handleConfirm = () => {
    if (problem) setIsConfirming(true)
    else onConfirm(day.toDate())
  }

  return (
    <Dialog
      title="Choose a date"
      buttons={[
        { text: 'Cancel', style: 'cancel', onPress: onCancel },
        { text: 'Confirm', onPress: handleConfirm },
      ]}
      onClose={onCancel}
    >
      <input
        type="date"
        aria-label="Date"
        autoFocus
        min={minimumDate && dayjs(minimumDate).format(FORMAT)}
        max={maximumDate && dayjs(maximumDate).format(FORMAT)}
        value={text}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={(event) => {
          if (event.key !== 'Enter') return
          // Or the browser presses the button that opened this, which has the focus again by then.
          event.preventDefault()
          handleConfirm()
        }}
        style={inputStyle}
      />
      {isConfirming && problem ? (
        <Text role="alert" style={styles.problem}>
          {problem}
        </Text>
      ) : null}
    </Dialog>
  )
}

const inputStyle = {
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  marginTop: spacing.m,
  padding: `0 ${spacing.m}px`,
  border: `1px solid ${colors.offWhiteLight}`,
  borderRadius: 5,
  outlineColor: colors.primary,
  color: colors['neutral-dark-mode'],
  fontFamily: faces.text[400],
  fontSize: 17,
} as const

const styles = StyleSheet.create({
  problem: {
    ...typeface(textVariants['reg-14-text']),
    marginTop: spacing.s,
    color: colors.red,
    textAlign: 'center',
  },
})
