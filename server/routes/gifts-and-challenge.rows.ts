import type { Row } from '../test-calls'

export const giftsAndChallengeRows: Row[] = [
  {
    call: 'POST /api/v2/gifted-plans',
    body: {
      name: 'Birthday',
      assetClassId: 1,
      planType: 'Stocks Plan',
      duration: 0,
      amount: 10,
      recipientEmail: 'friend@example.com',
      note: '',
      pin: '246810',
    },
    reply: {},
  },
  {
    call: 'GET /api/v2/gifted-plans/501',
    reply: {
      data: {
        status: 'pending',
        amount: 25,
        sender: { name: 'Kwame Mensah' },
        recipient: { firstName: 'Ada' },
      },
    },
  },
  {
    call: 'POST /api/v2/gifted-plans/501/accept',
    reply: { data: { type: 'gift', assetId: 1, currentBalance: 25, totalFunded: 25 } },
  },
  { call: 'POST /api/v2/gifted-plans/501/decline', reply: {} },
  {
    call: 'GET /api/v2/challenges/joined-challenges',
    reply: { data: [{ challenge: { planName: 'Pay Day' }, challengePlan: { id: 108 } }] },
  },
  {
    call: 'POST /api/v2/challenges/register',
    as: 2,
    body: {
      name: 'Pay Day',
      nickname: 'Bo',
      nextChargeDate: '2024-03-04T23:00:00.000Z',
      chargeRecurringFrequency: 'monthly',
    },
    reply: { data: { name: 'Pay Day', type: 'savings', goalAmount: 780 } },
  },
  {
    call: 'POST /api/v2/challenges/fund',
    body: { name: 'Pay Day', planId: 108, periods: [{ period: 1, amount: 10 }] },
    reply: {},
  },
  { call: 'GET /api/v2/challenges/break-down/?name=Pay%20Day', reply: { data: { length: 12 } } },
  {
    call: 'GET /api/v2/challenges/leaderboard?name=Pay%20Day',
    reply: {
      data: {
        leaderboard: [
          { rank: 1, netFunded: 150 },
          { rank: 2, netFunded: 60 },
          { rank: 3, userId: 1, netFunded: 0 },
        ],
        totalRegistered: 3,
      },
    },
  },
]
