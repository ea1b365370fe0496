import { answer } from './app'
import { newcomer } from './routes/users.rows'
import { send } from './test-calls'

async function confirm(phoneToken: string, token: string) {
  const response = await answer(
    new Request('http://localhost/api/v1/identities/verify', {
      method: 'POST',
      headers: { authorization: `Bearer ${phoneToken}` },
      body: JSON.stringify({ identity_type: 'phone_number', token }),
    }),
  )
  return response.status
}

test('a phone number must be confirmed before somebody signs up with it', async () => {
  const phone = '+447911123456'
  const body = { ...newcomer, phone_number: phone }
  const signUp = { call: 'POST /api/v1/users/signup', as: 0, body }
  const query = `identity_type=phone_number&identifier=${encodeURIComponent(phone)}&country=GB`
  const { reply } = await send({ call: `GET /api/v1/identities/verification?${query}`, as: 0 })

  expect(await confirm(reply.token, '654321')).toBe(400)
  expect(await send(signUp)).toMatchObject({ status: 400 })

  expect(await confirm(reply.token, '123456')).toBe(200)
  const { id } = (await send(signUp)).reply
  const profile = await send({ call: 'GET /api/v2/auth/profile', as: id })
  expect(profile.reply).toMatchObject({ phone, country: 'GB' })
})
