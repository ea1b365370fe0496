import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { newApiClient } from '@/services/http'

import { VerifyNewPhone } from './VerifyNewPhone'

test('a code that was sent again is checked as such, and a lost answer counts', async () => {
  const check = jest.spyOn(newApiClient, 'post')
  const { opened } = await renderScreen(VerifyNewPhone, {
    params: { phone: '+2348031112222', country: 'NG', reference: 'first' },
  })
  standIn.answer('PATCH /api/v1/identities', {
    verification_metadata: { provider_reference: 'second' },
  })
  await fireEvent.press(screen.getByText('Resend code'))
  expect(await screen.findByText('Resend code in 60s')).toBeOnTheScreen()

  standIn.answer('GET /api/v2/auth/profile', {
    phone: '+2348031112222',
    phoneNumberVerified: true,
  })
  standIn.answer('POST /api/v1/identities/verify', null, 502)
  await fireEvent.changeText(screen.getByLabelText('Code'), '123456')
  await fireEvent.press(screen.getByText('Continue'))
  await waitFor(() => expect(opened).toMatchObject([{ name: 'MessageScreen' }]))
  expect(check.mock.calls.map(([, body]) => body)).toEqual([
    { identity_type: 'phone_number', token: '123456', reference: 'second' },
  ])
})
