import { type ComponentProps, useState } from 'react'
import { useController } from 'react-hook-form'

import type { AccountAnswers } from '@/api/types/identity'
import { Picker, type PickerItem } from '@/components/picker/Picker'
import { colors } from '@/components/theme/tokens'
import { DatePicker } from '@/components/unplaced/DatePicker'
import { countriesData } from '@/services/country-data/calling-codes'
import { countryDataMap } from '@/services/country-data/countries'
import { formatDay, toDay, toLocalDay } from '@/view/App/Verification/unplaced/account-request/days'

import type { StepControl } from './StepForm'

type Props = { control: StepControl; name: keyof AccountAnswers; label: string }

type ChoiceProps = Props & {
  items: PickerItem[]
  /** What the closed field shows for a value. */
  nameOf?: (value: string) => string | undefined
}

export function ChoiceField({
  control,
  name,
  label,
  items,
  nameOf = (value) => value,
}: ChoiceProps) {
  const { field, fieldState } = useController({ control, name })

  return (
    <Picker
      label={label}
      items={items}
      option={nameOf(field.value ?? '') || undefined}
      onItemSelected={field.onChange}
      errorText={fieldState.error?.message}
      containerStyle={null}
    />
  )
}

export const CountryField = (props: Props) => (
  <ChoiceField
    {...props}
    items={COUNTRIES}
    nameOf={(code) => countryDataMap[code.toLowerCase()]?.nameLocal}
  />
)

const COUNTRIES = countriesData.map(({ countryNameLocal, countryCode }) => ({
  label: countryNameLocal,
  value: countryCode,
}))

type DateProps = Props & Pick<ComponentProps<typeof DatePicker>, 'minimumDate' | 'maximumDate'>

export function DateField({ control, name, label, minimumDate, maximumDate }: DateProps) {
  const { field, fieldState } = useController({ control, name })
  const value = formatDay(field.value)
  const date = toLocalDay(field.value)
  const [isRefused, setIsRefused] = useState(false)

  const handleChange = (chosen: Date) => {
    const day = toDay(chosen)
    const isWithin = day >= toDay(minimumDate) && day <= (toDay(maximumDate) || day)
    // The picker also offers the days between a limit and an answer beyond it.
    const isAllowed = isWithin || day === toDay(field.value)
    setIsRefused(!isAllowed)
    if (isAllowed) field.onChange(day)
  }

  return (
    <DatePicker
      defaultDate={date}
      // One answered before may lie beyond a limit, at which the picker would open instead.
      minimumDate={date && minimumDate && date < minimumDate ? date : minimumDate}
      maximumDate={date && maximumDate && date > maximumDate ? date : maximumDate}
      label={value || label}
      labelStyle={value ? FILLED : undefined}
      raisedLabel={value && label}
      onDateChange={handleChange}
      errorText={isRefused ? 'Please choose another date' : fieldState.error?.message}
    />
  )
}

const FILLED = { fontFamily: 'DMSans-Bold', fontSize: 16, color: colors['neutral-dark-mode'] }
