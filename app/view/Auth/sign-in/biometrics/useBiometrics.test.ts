import { act, renderHook } from '@testing-library/react-native'

import { useBiometrics } from './useBiometrics'

test('two touches before the button is drawn as disabled ask for one fingerprint', async () => {
  const prompt = jest.fn(() => Promise.reject(new Error('You cancelled the check.')))
  deviceAnswers.biometrics = { prompt }
  const { result } = await renderHook(() => useBiometrics({ onSubmit: jest.fn() }))
  const { handleBiometricLogin: press } = result.current

  await act(async () => {
    press()
    press()
  })
  expect(prompt).toHaveBeenCalledTimes(1)
  await act(async () => press())
  expect(prompt).toHaveBeenCalledTimes(2)
})
