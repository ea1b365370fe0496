import { answer } from '../app'
import { send } from '../test-calls'

const PIN = '246810'

async function balanceOf(as: number) {
  const { reply } = await send({ call: 'GET /api/v1/wallets', as })
  return reply[0].balance
}

const request = (body: object) => send({ call: 'POST /api/v1/transaction-requests', body })

/** On the provider's page. */
function choose(page: string, choice: string) {
  const body = new FormData()
  body.append('choice', choice)
  return answer(new Request(page, { method: 'POST', body }))
}

const withdrawal = {
  wallet_type: 'bank_account',
  request_type: 'withdrawal',
  currency: 'NGN',
  amount: 40.5,
  credential: PIN,
  external_wallet_id: 'wallet_1',
}

test('a new card pays in its checkout; completed twice, that arrives once and saves it once', async () => {
  const { reply: funding } = await request({
    wallet_type: 'card',
    request_type: 'funding',
    currency: 'ngn',
    amount: 100,
    external_wallet: { should_save: true },
  })
  const call = `PUT /api/v1/transaction-requests/${funding.reference}/complete`
  expect((await send({ call })).reply).toEqual({ status: 'pending' })
  expect(await balanceOf(1)).toBe(2450)

  await choose(funding.flutterwave_key, 'successful')
  for (const each of [call, call]) {
    expect((await send({ call: each })).reply).toEqual({ status: 'successful' })
    expect(await balanceOf(1)).toBe(2550)
  }
  const cards = await send({ call: 'GET /api/v1/external-wallets?wallet_type=card' })
  expect(cards.reply).toHaveLength(3)
})

test('pounds arrive as dollars, for the request that they were paid for', async () => {
  const pounds = { wallet_type: 'bank_account', request_type: 'funding', currency: 'GBP' }
  const start = async (amount: number) =>
    (await request({ ...pounds, amount, external_wallet: {} })).reply
  const [small, large] = [await start(20), await start(400)]
  const complete = ({ id }: { id: string }) =>
    send({
      call: `PUT /api/v1/transaction-requests/${id}/complete`,
      body: { provider_reference: small.reference },
    })
  expect(await complete(large)).toMatchObject({ status: 400 })
  expect(await balanceOf(1)).toBe(2450)
  await complete(small)
  expect(await balanceOf(1)).toBe(2475)
})

test('a cancelled withdrawal comes back once', async () => {
  const { reply } = await request(withdrawal)
  expect(await balanceOf(1)).toBe(2409.47)

  const call = `PATCH /api/v1/transaction-requests/${reply.id}/cancel`
  for (const status of [200, 400]) {
    expect(await send({ call })).toMatchObject({ status })
    expect(await balanceOf(1)).toBe(2450)
  }
})

test('half a cent counts as a whole one, on both sides', async () => {
  const call = 'POST /api/v2/wallets/transfer/3/send-to-user'
  await send({ call, body: { amount: 1.005, pin: PIN } })
  expect([await balanceOf(1), await balanceOf(3)]).toEqual([2448.99, 101.01])

  const { reply } = await send({ call: 'GET /api/v2/notifications', as: 3 })
  expect(reply.data[0]).toMatchObject({ type: 'wallet-to-wallet-recipient', amount: 1.01 })
})

test('a refusal moves nothing', async () => {
  const toKwame = 'POST /api/v2/wallets/transfer/3/send-to-user'
  const toPlan = 'POST /api/v2/wallets/transfer/plan'
  const toBank = 'POST /api/v1/transaction-requests'
  const toCard = 'POST /api/v1/cards/transaction-requests'
  const card = { card_id: 'card_1', request_type: 'funding' }

  for (const [call, body, message] of [
    ...[0, -5, 0.004].map((amount) => [
      toKwame,
      { amount, pin: PIN },
      'amount must be more than 0',
    ]),
    // JSON has no NaN: it is sent as null.
    [toKwame, { amount: NaN, pin: PIN }, 'amount is missing'],
    [toKwame, { amount: 'ten', pin: PIN }, 'amount must be a number'],
    [toKwame, { amount: 10, pin: '000000' }, 'Incorrect PIN'],
    [toKwame, { amount: 2450.01, pin: PIN }, 'Insufficient balance'],
    [toKwame.replace('3', '1'), { amount: 10, pin: PIN }, 'You cannot send money to yourself'],
    [toKwame.replace('3', '99'), { amount: 10, pin: PIN }, 'Not found'],
    [toPlan, { amount: 2450.01, userPlanId: 110 }, 'Insufficient balance'],
    [toBank, { ...withdrawal, credential: '000000' }, 'Incorrect PIN'],
    [toBank, { ...withdrawal, amount: 2450.01 }, 'Insufficient balance'],
    [toBank, { ...withdrawal, external_wallet_id: undefined }, 'external_wallet_id is missing'],
    // There is enough for the amount, but not for the fee.
    [toCard, { ...card, amount: 2449 }, 'Insufficient balance'],
    [toCard, { ...card, request_type: 'withdrawal', amount: 120.51 }, 'Insufficient balance'],
  ] as [string, object, string][]) {
    expect((await send({ call, body })).reply).toEqual({ message })
  }
  expect([await balanceOf(1), await balanceOf(3)]).toEqual([2450, 100])
  const { reply } = await send({ call: 'GET /api/v2/transactions' })
  expect(reply.meta.total).toBe(50)
})

test('money goes to the card and back, less the fee', async () => {
  const call = 'POST /api/v1/cards/transaction-requests'
  await send({ call, body: { card_id: 'card_1', request_type: 'funding', amount: 20 } })
  expect(await balanceOf(1)).toBe(2428.5)
  await send({ call, body: { card_id: 'card_1', request_type: 'withdrawal', amount: 40.5 } })
  expect(await balanceOf(1)).toBe(2469)

  const body = { credential: 'Passw0rd!' }
  for (const status of [200, 404]) {
    expect(await send({ call: 'PATCH /api/v1/cards/card_1/deactivate', body })).toMatchObject({
      status,
    })
    expect(await balanceOf(1)).toBe(2569)
  }
})

test('mobile money arrives after the approval on its page', async () => {
  const start = async (currency: string) => {
    const phone = { network: 'gh_one', phone_number: '<script>' }
    const funding = { wallet_type: 'mobile_money', request_type: 'funding', amount: 20, currency }
    return (await request({ ...funding, external_wallet: phone })).reply
  }
  const complete = async ({ reference }: { reference: string }) =>
    (await send({ call: `PUT /api/v1/transaction-requests/${reference}/complete` })).reply.status
  const read = async (page: string) => (await answer(new Request(page))).text()

  const approved = await start('ghs')
  const page = approved.authentication_url
  expect(await read(page)).toContain('from &lt;script&gt;')
  expect(await complete(approved)).toBe('pending')
  await choose(page, 'successful')
  await choose(page, 'failed')
  expect(await read(page)).toContain('class="mmoney-success"')
  expect(await balanceOf(1)).toBe(2450)
  expect(await complete(approved)).toBe('successful')

  const declined = await start('ghs')
  await choose(declined.authentication_url, 'failed')
  expect(await complete(declined)).toBe('failed')

  // Kenyans are asked on their phone.
  const elsewhere = await start('kes')
  expect(elsewhere).not.toHaveProperty('authentication_url')
  expect(await complete(elsewhere)).toBe('pending')
  expect(await balanceOf(1)).toBe(2470)
  // They agree before they sign in again.
  const session = { email: 'ada@example.com', password: 'Passw0rd!' }
  await send({ call: 'POST /api/v2/auth/login', as: 0, body: session })
  expect(await complete(elsewhere)).toBe('successful')
  expect(await balanceOf(1)).toBe(2490)
})
