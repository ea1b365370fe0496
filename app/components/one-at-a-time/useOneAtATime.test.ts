import { renderHook } from '@testing-library/react-native'

import { useOneAtATime } from './useOneAtATime'

test('money is sent once, and again only after a failure', async () => {
  const { result } = await renderHook(() => useOneAtATime())
  const send = jest.fn()

  result.current(send)
  result.current(send)
  expect(send).toHaveBeenCalledTimes(1)

  const [release] = send.mock.calls[0]
  release()
  result.current(send)
  result.current(send)
  expect(send).toHaveBeenCalledTimes(2)
})
