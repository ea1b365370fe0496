import { act, renderHook } from '@testing-library/react-native'

import { usePermission } from './usePermission'
import { waitFor } from './waitFor'

test.each([
  ['granted', undefined, 'success'],
  ['limited', undefined, 'success'],
  ['unavailable', undefined, 'unauthorized'],
  ['denied', 'granted', 'success'],
  // The user has picked the photos that the app may see.
  ['denied', 'limited', 'success'],
  ['denied', 'denied', 'unauthorized'],
  ['blocked', 'blocked', 'unauthorized'],
])('%s, and %s when asked: %s', async (known, answer, status) => {
  const request = jest.fn(async () => answer)
  deviceAnswers.permissions = { check: async () => known, request }
  const { result } = await renderHook(() => usePermission('IOS_PHOTO_LIBRARY'))
  expect(result.current.isIdle).toBe(true)

  await act(() => result.current.askForPermission())
  expect(result.current.status).toBe(status)
  expect(request).toHaveBeenCalledTimes(answer ? 1 : 0)
})

test('waiting ends when the test holds or fails', async () => {
  const answers = [false, 1, true] as boolean[]
  await waitFor(() => answers.shift() ?? false, { interval: 1 })
  expect(answers).toEqual([])

  const fail = () => Promise.reject(new Error('Out of order'))
  await expect(waitFor(fail)).rejects.toThrow('Out of order')
})
