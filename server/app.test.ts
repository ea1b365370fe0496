import { answer } from './app'
import { faults } from './faults'
import { cardsRows } from './routes/cards.rows'
import { contentRows } from './routes/content.rows'
import { giftsAndChallengeRows } from './routes/gifts-and-challenge.rows'
import { identityRows } from './routes/identity.rows'
import { moneyRows } from './routes/money.rows'
import { payoutAccountsRows } from './routes/payout-accounts.rows'
import { plansRows } from './routes/plans.rows'
import { sessionRows } from './routes/session.rows'
import { usersRows } from './routes/users.rows'
import { findMember } from './store'
import { send } from './test-calls'

const rows = [
  ...sessionRows,
  ...usersRows,
  ...identityRows,
  ...plansRows,
  ...giftsAndChallengeRows,
  ...moneyRows,
  ...payoutAccountsRows,
  ...cardsRows,
  ...contentRows,
]

test.each(rows)('$call', async ({ before = [], status = 200, reply, ...row }) => {
  for (const each of before) expect(await send(each)).toMatchObject({ status: 200 })
  expect(await send(row)).toMatchObject({ status, reply })
})

test.each([
  ['GET /api/v2/nothing', 0, 404, 'Not found'],
  ['DELETE /api/v2/auth/profile', 1, 405, 'DELETE is not possible here, only GET'],
  ['GET /api/v2/auth/profile', 0, 401, 'No authorization token was found'],
  ['GET /api/v2/auth/profile', 99, 401, 'Login session expired'],
  ['POST /api/v2/auth/login', 0, 400, 'email is missing'],
])('%s as %i is refused', async (call, as, status, message) => {
  expect(await send({ call, as })).toEqual({ status, reply: { message } })
})

test('a body that is no JSON is refused', async () => {
  const request = new Request('http://localhost/api/v2/auth/login', { method: 'POST', body: '{"' })
  expect(await (await answer(request)).json()).toEqual({ message: 'The body is no valid JSON' })
})

test('a call that fails half-way changes nothing', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const { profile } = findMember(2)
  profile.verification.proofOfIdStatus = 'pending approval'
  Reflect.deleteProperty(profile, 'account')

  const body = { email: profile.email, password: 'Passw0rd!' }
  const { status } = await send({ call: 'POST /api/v2/auth/login', as: 0, body })
  expect(status).toBe(500)
  expect(findMember(2).profile.verification.proofOfIdStatus).toBe('pending approval')
})

test('planned trouble meets the calls it was planned for', async () => {
  const call = 'GET /api/v2/auth/profile'
  faults.refuse('GET /api/v2/auth/:path', 'Try again tomorrow')
  expect(await send({ call })).toEqual({ status: 400, reply: { message: 'Try again tomorrow' } })
  faults.drop(call)
  await expect(send({ call })).rejects.toThrow('dropped')
  faults.garble(call)
  await expect(send({ call })).rejects.toThrow('not valid JSON')
  expect(await send({ call })).toMatchObject({ status: 200 })

  const rates = 'GET /api/v1/config?entity=currency'
  faults.answer(rates, [], 200)
  faults.answer(rates, null, 503)
  expect(await send({ call: rates })).toEqual({ status: 503, reply: null })
  expect(await send({ call: 'GET /api/v1/config?entity=card' })).toMatchObject({ status: 200 })
})

test.each([
  ['hold', 2440],
  ['holdAnswer', 2430],
])('%s keeps one payment waiting, while the next goes through', async (kind, balance) => {
  const route = 'POST /api/v2/wallets/transfer/:id/send-to-user'
  const payment = { call: route.replace(':id', '3'), body: { amount: 10, pin: '246810' } }
  await send({ call: 'POST /__faults', body: { kind, route } })

  const finished: string[] = []
  const first = send(payment).then(() => finished.push('first'))
  await send(payment).then(() => finished.push('next'))
  expect(findMember(1).wallet.balance).toBe(balance)
  await send({ call: 'POST /__faults', body: { kind: 'release', route } })
  await first
  expect(finished).toEqual(['next', 'first'])
})
