/*
 * Wraps the picker with state of its own: the value prop only seeds it, and a pick replaces it
 * before the parent is told.
 */
import { useState } from 'react'

import { Picker } from '@/components/picker/Picker'

type DropdownProps = {
  /** To begin with; from then on the dropdown keeps the user's choice. */
  value?: string
  label?: string
  items: { label: string; value: string }[]
  getSelectedItem?: (value: string) => void
}

export function Dropdown({ value = '', label, items, getSelectedItem }: DropdownProps) {
  const [chosen, setChosen] = useState(value)
  // A value that no item has is shown as it stands, and an empty one becomes undefined.
  const item = items.find((one) => one.value === chosen)

  return (
    <Picker
      label={label}
      items={items}
      option={(item?.label ?? chosen) || undefined}
      onItemSelected={(picked) => {
        setChosen(String(picked))
        getSelectedItem?.(String(picked))
      }}
    />
  )
}
