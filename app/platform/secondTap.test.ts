import type { GestureResponderEvent } from 'react-native'

import { isSecondTap } from './secondTap'

test('only a tap right after another, on the same spot, is a second one', () => {
  jest.useFakeTimers()
  const tap = (wait: number, pageX: number) => {
    jest.advanceTimersByTime(wait)
    return isSecondTap({ nativeEvent: { pageX, pageY: 700 } } as GestureResponderEvent)
  }
  expect([tap(0, 100), tap(150, 110), tap(150, 300), tap(600, 300)]).toEqual([
    false,
    true,
    false,
    false,
  ])
})
