import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import { Button } from '@/components/buttons/Button'
import { DayGrid } from '@/components/day-grid/DayGrid'
import { Picker, type PickerItem } from '@/components/picker/Picker'
import { Box, Text } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'
import type { AutoFundParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'

import { days, times } from './options'

type Props = { frequency: 'daily' | 'weekly' | 'monthly'; params: AutoFundParams }

/** When the card is funded, to the hour. */
export function FrequencyTab({ frequency, params }: Props) {
  const navigation = useNavigation()
  const [hour, setHour] = useState(params.config.hour)
  const [weekDay, setWeekDay] = useState(params.config.weekDay)
  const [monthDay, setMonthDay] = useState(params.config.monthDay)
  const day = { daily: 0, weekly: weekDay, monthly: monthDay }[frequency]

  const handleSave = () => {
    const config = {
      hour,
      weekDay: frequency === 'weekly' ? weekDay : undefined,
      monthDay: frequency === 'monthly' ? monthDay : undefined,
    }
    navigation.navigate(
      ...paths.wallet({
        screen: 'FundWithdrawVirtualCard',
        params: {
          transactionType: 'funding',
          autoFundParams: { ...params, frequency, config },
        },
      }),
    )
  }

  return (
    <Screen
      unsafe
      preset="scroll"
      style={{ padding: 16, paddingTop: 28, gap: 24 }}
      footer={
        <Box px="m" pt="s" pb="m">
          <Button
            text="Save"
            disabled={hour === undefined || day === undefined}
            onPress={handleSave}
          />
        </Box>
      }
    >
      {frequency === 'weekly' && (
        <Choice title="Select day of the week" items={days} value={weekDay} onChange={setWeekDay} />
      )}
      {frequency === 'monthly' && (
        <Box gap="s">
          <Text color="soft-tect">Select day of the month</Text>
          <DayGrid selected={monthDay} onSelect={setMonthDay} />
        </Box>
      )}
      <Choice title="Select time of the day" items={times} value={hour} onChange={setHour} />
    </Screen>
  )
}

type ChoiceProps = {
  title: string
  items: PickerItem[]
  value?: number
  onChange: (value: number) => void
}

const Choice = ({ title, items, value, onChange }: ChoiceProps) => (
  <Picker
    label={title}
    items={items}
    option={items.find((item) => item.value === value)?.label}
    onItemSelected={(chosen) => onChange(Number(chosen))}
    containerStyle={{}}
  />
)
