import { act, renderHook } from '@testing-library/react-native'

import { useToggle } from './useToggle'

test('quick toggles cancel out, and the controls outlive them', async () => {
  const { result } = await renderHook(() => useToggle())
  const [, controls] = result.current

  await act(() => {
    controls.toggle()
    controls.toggle()
  })
  expect(result.current).toEqual([false, controls])

  await act(() => controls.on())
  expect(result.current[0]).toBe(true)
  expect(result.current[1]).toBe(controls)
})
