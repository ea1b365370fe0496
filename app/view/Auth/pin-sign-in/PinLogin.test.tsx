import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { apiClient } from '@/services/http'

import { PinLogin } from './PinLogin'

test('the next digit begins a new PIN after a refusal, and sends the same again after a lost call', async () => {
  const request = jest.spyOn(apiClient, 'post')
  await renderScreen(PinLogin)
  const key = (name: string) => screen.getByRole('button', { name })
  const press = async (digits: string) => {
    for (const digit of digits) await fireEvent.press(key(digit))
  }
  const sent = () => request.mock.calls.map(([, body]) => (body as { pin: string }).pin)

  await press('11111')
  const { onClick } = key('1').props
  // Two touches can come before the keys are drawn as disabled.
  await act(() => {
    onClick({ nativeEvent: {} })
    onClick({ nativeEvent: {} })
  })
  await screen.findByText('Incorrect email or PIN')

  standIn.drop('POST /api/v2/auth/pin-login')
  await press('246810')
  await screen.findByText('Something went wrong')
  await press('2')
  await waitFor(() => expect(sent()).toEqual(['111111', '246810', '246810']))
})
