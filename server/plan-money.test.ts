import { newcomer } from './routes/users.rows'
import { findById, findMember, store } from './store'
import { send } from './test-calls'

const ada = () => findMember(1)
const planOf = (id: number) => findById(ada().plans, id)

const gift = {
  name: 'Birthday',
  assetClassId: 1,
  planType: 'Stocks Plan',
  duration: 0,
  amount: 40,
  recipientId: 3,
  recipientEmail: 'kwame@example.com',
  note: '',
  pin: '246810',
}

const challenge = {
  name: 'Pay Day',
  nickname: 'Ada',
  nextChargeDate: '2024-03-04T23:00:00.000Z',
  chargeRecurringFrequency: 'monthly',
}

test.each<[string, string, object, string]>([
  [
    'more than is in the plan',
    'user-plans/101/withdraw-to-wallet',
    { amount: 1120.01 },
    'Insufficient',
  ],
  ['nothing', 'user-plans/101/withdraw-to-wallet', { amount: 0 }, 'amount must be more than 0'],
  ['money paid out before', 'user-plans/109/withdraw-to-wallet', { amount: 1 }, 'is closed'],
  ['more than is in the wallet', 'user-plans/109/reinvest', { amount: 2450.01 }, 'Insufficient'],
  ['into a plan that goes on', 'user-plans/101/reinvest', { amount: 10 }, 'still open'],
  ['a gift with a wrong PIN', 'gifted-plans', { ...gift, pin: '000000' }, 'Incorrect PIN'],
  ['a gift beyond the wallet', 'gifted-plans', { ...gift, amount: 2450.01 }, 'Insufficient'],
  ['a gift that is too small', 'gifted-plans', { ...gift, amount: 9.99 }, 'at least $10'],
  ['the challenge once more', 'challenges/register', challenge, 'joined this challenge already'],
  ['no month', 'challenges/fund', { planId: 108, periods: [] }, 'Choose the months'],
  [
    'months beyond the wallet',
    'challenges/fund',
    {
      planId: 108,
      periods: [
        { period: 1, amount: 10 },
        { period: 2, amount: 2441 },
      ],
    },
    'Insufficient',
  ],
])('%s is refused and moves nothing', async (_, path, body, message) => {
  const before = structuredClone(store)
  expect(await send({ call: `POST /api/v2/${path}`, body })).toEqual({
    status: 400,
    reply: { message: expect.stringContaining(message) },
  })
  expect(store).toEqual(before)
})

const post = async (path: string, body?: object, as = 1) => {
  const { status, reply } = await send({ call: `POST /api/v2/${path}`, body, as })
  return status === 200 ? 'done' : (reply as { message: string }).message
}

test.each([
  ['due within two years', 102, 190],
  ['without an end', 101, 200],
  ['for a goal', 105, 200],
  ['due in 25 years', 104, 200],
])('of $200 out of a plan %s, the wallet gets its part', async (_, id, received) => {
  const { currentBalance } = planOf(id)
  expect(await post(`user-plans/${id}/withdraw-to-wallet`, { amount: 200 })).toBe('done')
  expect(ada().wallet.balance).toBe(2450 + received)
  expect(planOf(id)).toMatchObject({ currentBalance: currentBalance - 200, totalWithdrawn: 200 })
  // The plan's chart ends there.
  expect(planOf(id).returns.at(-1)).toMatchObject({ balance: currentBalance - 200, inflow: 0 })
  expect(ada().transactions[0]).toMatchObject({ type: 'credit', amount: `${received}.00` })
})

test('a plan that has ended starts again with new money, once', async () => {
  expect(await post('user-plans/109/reinvest', { amount: 50 })).toBe('done')
  expect(await post('user-plans/109/reinvest', { amount: 50 })).toBe('This plan is still open')

  expect(ada().wallet.balance).toBe(2400)
  expect(planOf(109)).toMatchObject({ isClosed: false, currentBalance: 50, totalFunded: 50 })
  expect(Date.parse(planOf(109).maturityDate ?? '')).toBeGreaterThan(Date.now())
  const { reply } = await send({ call: 'GET /api/v2/user-plans/109/history' })
  expect(reply).toMatchObject({ data: [{ isClosed: true, currentBalance: 206 }] })
})

test.each([
  ['accept', 2410, 'gift-plan-accepted', [40]],
  ['decline', 2450, 'gift-plan-declined', []],
])('a gift is there to %s, once and by its recipient', async (action, balance, type, gifted) => {
  expect(await post('gifted-plans', gift)).toBe('done')
  expect(ada().wallet.balance).toBe(2410)
  const path = `gifted-plans/${findMember(3).notifications[0]?.targetId}/${action}`

  expect(await post(path)).toBe('This gift is for somebody else')
  expect(await post(path, undefined, 3)).toBe('done')
  expect(await post(path, undefined, 3)).toMatch('already')
  expect(ada().wallet.balance).toBe(balance)
  expect(ada().notifications[0]).toMatchObject({ type, amount: 40 })
  expect(findMember(3).plans.map((plan) => plan.currentBalance)).toEqual([...gifted, 20.4])
})

test('a gift to an address is for whoever joins with it, and for nobody else', async () => {
  const toAddress = { ...gift, recipientId: undefined, recipientEmail: 'Efua@Example.com' }
  expect(await post('gifted-plans', toAddress)).toBe('done')
  const [{ id } = { id: 0 }] = store.gifts
  const look = (as: number) => send({ call: `GET /api/v2/gifted-plans/${id}`, as })

  const { reply } = await send({ call: 'POST /api/v1/users/signup', as: 0, body: newcomer })
  expect(await look(3)).toMatchObject({ status: 403 })
  expect(await look(reply.id)).toMatchObject({ status: 200 })
  expect(await post(`gifted-plans/${id}/accept`, undefined, 3)).toMatch('for somebody else')
  expect(await post(`gifted-plans/${id}/accept`, undefined, reply.id)).toBe('done')

  const toSelf = { ...toAddress, recipientEmail: 'ADA@example.com' }
  expect(await post('gifted-plans', toSelf)).toBe('You cannot send a gift to yourself')
})

test('a gift outlives the account of its sender', async () => {
  const bola = findMember(2)
  bola.wallet.balance = 40
  expect(await post('gifted-plans', gift, 2)).toBe('done')
  const account = { call: 'DELETE /api/v2/users/2', as: 2, body: { password: bola.password } }
  expect(await send(account)).toMatchObject({ status: 200 })

  const id = findMember(3).notifications[0]?.targetId
  const { reply } = await send({ call: `GET /api/v2/gifted-plans/${id}`, as: 3 })
  expect(reply).toMatchObject({ data: { sender: { name: 'Bola Ade' } } })
  expect(await post(`gifted-plans/${id}/accept`, undefined, 3)).toBe('done')
  expect(findMember(3).plans[0]?.currentBalance).toBe(40)
})

test('paid months count in the plan, the breakdown and the leaderboard', async () => {
  const periods = [
    { period: 1, amount: '10' },
    { period: 3, amount: 60 },
  ]
  expect(await post('challenges/fund', { planId: 108, periods })).toBe('done')
  expect(ada().wallet.balance).toBe(2380)
  expect(planOf(108).currentBalance).toBe(70)

  const breakdown = await send({ call: 'GET /api/v2/challenges/break-down/?name=Pay%20Day' })
  const [january, february, march] = (breakdown.reply as { data: object[] }).data
  expect([january, february, march]).toMatchObject([
    { amount: 10, netFunded: 10 },
    { amount: 20, netFunded: 0 },
    { amount: 30, netFunded: 60 },
  ])
  const { reply } = await send({ call: 'GET /api/v2/challenges/leaderboard?name=Pay%20Day' })
  expect(reply).toMatchObject({ data: { leaderboard: [{ netFunded: 150 }, { userId: 1 }, {}] } })
})

test('whoever has deleted the plan of the challenge may join again', async () => {
  expect(await send({ call: 'DELETE /api/v2/user-plans/108' })).toMatchObject({ status: 200 })
  expect(ada().profile.hasPayDay).toBe(false)
  expect(await post('challenges/register', challenge)).toBe('done')
  expect(store.challengers).toHaveLength(3)
})
