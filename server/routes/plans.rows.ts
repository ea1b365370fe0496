import type { Row } from '../test-calls'

const picture = new FormData()
picture.append('image', new Blob(['…'], { type: 'image/png' }), 'me.png')

const mixes = [
  { assetClassId: 1, percentage: '60' },
  { assetClassId: 4, percentage: 40 },
]

const profile = {
  userId: 2,
  type: 'flexible',
  monthlyIncome: '300000',
  percentageInvestable: 10,
  retirementAge: 60,
  hasDob: false,
  age: 25,
  riskAppetiteScore: '0.50',
  riskAppetite: 'Stability',
}

export const plansRows: Row[] = [
  {
    call: 'GET /api/v2/user-plans?%24offset=10&%24limit=10',
    reply: { data: [{ id: 111 }, { id: 112 }], meta: { total: 12, offset: 10, limit: 10 } },
  },
  {
    call: 'POST /api/v2/user-plans',
    as: 2,
    body: {
      name: 'Rockets',
      planType: 'Fixed Income Plan',
      duration: 6,
      assetId: 4,
      goalAmount: 0,
      isRecurring: false,
      recurringAmount: 0,
      recurringFrequency: 'monthly',
    },
    reply: {
      data: { id: 9001, type: 'normal', maturityDate: expect.any(String), currentBalance: 0 },
    },
  },
  {
    call: 'GET /api/v2/user-plans/104?%24include=user_portfolio.user_portfolio_mix',
    reply: {
      data: {
        userPortfolio: { mixes: [{ percentage: 40 }, { percentage: 48 }, { assetClassId: 4 }] },
      },
    },
  },
  {
    call: 'PUT /api/v2/user-plans/102',
    body: { name: 'Abuja Homes' },
    reply: { data: { name: 'Abuja Homes', reinvest: true } },
  },
  { call: 'DELETE /api/v2/user-plans/110', reply: {} },
  {
    call: 'GET /api/v2/user-plans/103/history',
    reply: { data: [{ id: 1031, currentBalance: 410, isClosed: true }] },
  },
  {
    call: 'POST /api/v2/user-plans/101/image',
    body: picture,
    reply: { url: 'http://localhost:4000/files/upload-1' },
  },
  { call: 'POST /api/v2/user-plans/109/reinvest', body: { amount: 50 }, reply: {} },
  { call: 'POST /api/v2/user-plans/101/withdraw-to-wallet', body: { amount: 50 }, reply: {} },
  { call: 'GET /api/v2/user-plans/plan/fetch-build-wealth', reply: { data: { id: 104 } } },
  { call: 'GET /api/v2/user-plans/plan/fetch-build-wealth', as: 2, reply: { data: null } },
  {
    // As the app writes dates, with the "+" that becomes a blank.
    call: `GET /api/v2/user-plans/earnings-summary?start_date=Wed+Jan+31+2024+14:05:09+GMT+0100+(WAT)&end_date=${new Date(Date.now() + 60_000).toISOString()}`,
    reply: {
      data: {
        plan_funding: 3670,
        plan_withdrawal: 616,
        wallet_fund: 6392,
        period_earnings: 255.4,
        total_plans: 11,
        percentage_increase: 6.96,
        period_start_date: '2024-01-31T13:05:09.000Z',
      },
    },
  },
  {
    call: 'POST /api/v2/user-portfolios',
    as: 2,
    body: {
      mixes,
      plan: {
        name: 'Build Wealth',
        type: 'build-wealth',
        goalTimeline: 300,
        goalAmount: 25_000,
        isRecurring: true,
        recurringAmount: '50.00',
        recurringFrequency: 'monthly',
        nextChargeDate: '2024-06-28T00:00:00+01:00',
      },
    },
    reply: {
      data: {
        plan: {
          type: 'build-wealth',
          duration: 300,
          recurringAmount: 50,
          nextChargeDate: '2024-06-27T23:00:00.000Z',
        },
      },
    },
  },
  { call: 'PUT /api/v2/user-portfolios/1040', body: { mixes }, reply: {} },
  {
    call: 'PUT /api/v2/user-portfolios/1040',
    body: { mixes: mixes.slice(1) },
    status: 400,
    reply: { message: 'The shares must add up to 100%' },
  },
  { call: 'GET /api/v2/portfolios/2', reply: { data: { name: 'Real Estate' } } },
  {
    call: 'GET /api/v2/asset-classes',
    reply: { data: [{ longName: 'Stocks' }, { longName: 'Real Estate' }, { id: 4 }] },
  },
  { call: 'GET /api/v2/asset-classes/percentages', reply: { aum: 12_500_000, ytd: 6.5 } },
  { call: 'GET /api/v2/goal-plans', reply: { data: { length: 7 } } },
  { call: 'GET /api/v2/stocks?%24limit=20', reply: { data: { length: 20 } } },
  { call: 'GET /api/v2/properties?%24limit=6', reply: { data: { length: 6 } } },
  { call: 'GET /api/v2/investment-profiles', reply: { data: [{ riskAppetiteScore: '0.80' }] } },
  { call: 'POST /api/v2/investment-profiles', as: 2, body: profile, reply: { data: profile } },
]
