import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'

import { colors, spacing } from '@/components/theme/tokens'

import { asCalendarDays } from './calendarDays'
import { PanelButton } from './PanelButton'
import { quietly } from './quietly'
import { Sheet } from './sheet'
import { useOnClosed } from './useOnClosed'

type Props = {
  visible: boolean
  /** Its day is chosen at first. The confirmed date keeps its time of day. */
  date: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Of the time zone whose calendar counts; the device's own when absent. */
  zoneOffsetMinutes?: number
  onConfirm: (date: Date) => void
  onCancel: () => void
  /** Once after each closing, when nothing of the picker is left on the screen. */
  onClosed?: () => void
}

/** Asks for a date. The caller closes it, after confirming too. */
export function DatePickerSheet(props: Props): ReactNode {
  const days = { ...props, ...asCalendarDays(props) }
  return Platform.OS === 'android' ? <SystemDialog {...days} /> : <WheelSheet {...days} />
}

/** Android draws its own dialog. */
function SystemDialog({
  visible,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
  onClosed,
}: Props) {
  const confirm = useEffectEvent(onConfirm)
  // Closing the dialog from here is reported as a cancellation too.
  const cancel = useEffectEvent(() => visible && onCancel())
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      value: date,
      minimumDate,
      maximumDate,
      onValueChange: (_, day) => confirm(day),
      onDismiss: () => cancel(),
      onError: () => cancel(),
    }),
  )

  useEffect(() => {
    if (!visible) return
    open()
    return () => quietly(() => DateTimePickerAndroid.dismiss('date'))
  }, [visible])
  useOnClosed(visible, onClosed)

  return null
}

function WheelSheet({ visible, onClosed, ...choice }: Props) {
  return (
    <Sheet
      aria-label="Choose a date"
      visible={visible}
      onBack={choice.onCancel}
      onBackdrop={choice.onCancel}
      onHidden={onClosed}
    >
      <Wheel {...choice} />
    </Sheet>
  )
}

function Wheel({ date, onConfirm, onCancel, ...bounds }: Omit<Props, 'visible' | 'onClosed'>) {
  const [day, setDay] = useState(date)

  return (
    <View style={styles.panel}>
      <DateTimePicker
        display="spinner"
        themeVariant="light"
        value={day}
        onValueChange={(_, chosen) => setDay(chosen)}
        minimumDate={bounds.minimumDate}
        maximumDate={bounds.maximumDate}
      />
      <View style={styles.buttons}>
        <View style={styles.button}>
          <PanelButton text="Cancel" look="secondary" onPress={onCancel} />
        </View>
        <View style={styles.button}>
          <PanelButton text="Confirm" onPress={() => onConfirm(day)} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    padding: spacing.m,
    paddingBottom: spacing.xl,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.background,
  },
  buttons: { flexDirection: 'row', gap: spacing.s },
  button: { flex: 1 },
})
