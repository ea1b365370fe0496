import dayjs from 'dayjs'

import { ActionInput } from '@/components/action-input/ActionInput'
import { Icon } from '@/components/icons'
import { Text } from '@/components/primitives'
import { DatePickerSheet } from '@/platform/datePicker'
import { useToggle } from '@/services/useToggle'

type Props = { label: string; date: Date; onChange: (date: Date) => void }

export function DateField({ label, date, onChange }: Props) {
  const [isOpen, { on: open, off: close }] = useToggle()

  return (
    <>
      <Text color="soft-tect" mt="l" mb="s">
        {label}
      </Text>
      <ActionInput
        label={label}
        value={dayjs(date).format('D MMMM, YYYY')}
        leftIcon={<Icon name="calendar" size={22} />}
        onPress={open}
      />
      <DatePickerSheet
        visible={isOpen}
        date={date}
        onCancel={close}
        onConfirm={(chosen) => {
          onChange(chosen)
          close()
        }}
      />
    </>
  )
}
