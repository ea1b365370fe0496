import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

import { clipboard } from '@/platform/clipboard'

import { OTPInput } from './OTPInput'

test.each([
  ['typed', ['1', '12', '123', '1234', '12345', '123456']],
  ['pasted with its message', ['Kova24: 123456 is your code for 10 minutes.']],
  ['pasted behind the start of another', ['9', '9123456']],
  ['corrected at its end', ['123457', '12345', '123456']],
])('a code is reported when it is %s', async (_, texts) => {
  const onCodeFilled = jest.fn()
  await render(<OTPInput onCodeFilled={onCodeFilled} />)
  for (const text of texts) await fireEvent.changeText(screen.getByLabelText('Code'), text)
  expect(onCodeFilled).toHaveBeenLastCalledWith('123456')
})

test('Android takes a code that is copied while the boxes show, but no older one', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  jest.useFakeTimers()
  const onCodeFilled = jest.fn()
  const copied = jest.spyOn(clipboard, 'get').mockResolvedValue('111111')
  await render(<OTPInput onCodeFilled={onCodeFilled} />)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(onCodeFilled).not.toHaveBeenCalled()

  copied
    .mockRejectedValueOnce(new Error('The app is in the background'))
    // As web pages mark it.
    .mockResolvedValue('\u202d123456\u202c')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(onCodeFilled.mock.calls).toEqual([['123456']])
})
