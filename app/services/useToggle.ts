import { useMemo, useState } from 'react'

/** The controls keep their identity while the initial value stays the same. */
export function useToggle(initialValue = false) {
  const [value, setValue] = useState(initialValue)

  const controls = useMemo(
    () => ({
      on: () => setValue(true),
      off: () => setValue(false),
      toggle: () => setValue((latest) => !latest),
      reset: () => setValue(initialValue),
      _set: (next: boolean) => setValue(next),
    }),
    [initialValue],
  )

  return [value, controls] as const
}
