import { useFocusEffect } from '@react-navigation/native'
import { type ComponentProps, useCallback, useState } from 'react'

import { CustomKeyboard } from '@/components/code-keypad/CustomKeyboard'

/**
 * Empty again when the user comes back to it from another page: the first key of a new PIN would
 * else report the old one.
 */
export function PinPad(props: ComponentProps<typeof CustomKeyboard>) {
  const [departures, setDepartures] = useState(0)

  useFocusEffect(useCallback(() => () => setDepartures((count) => count + 1), []))

  return <CustomKeyboard key={departures} {...props} />
}
