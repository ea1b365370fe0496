import type { Row } from '../test-calls'

const PIN = '246810'

const bankWithdrawal = {
  wallet_type: 'bank_account',
  request_type: 'withdrawal',
  currency: 'NGN',
  amount: 40,
  reason: 'Rent',
  credential: PIN,
  external_wallet_id: 'wallet_1',
}

const cardFunding = {
  wallet_type: 'card',
  request_type: 'funding',
  currency: 'ngn',
  // A hundred naira.
  amount: 100 / 1500,
  external_wallet_id: 'wallet_2',
}

const phoneFunding = {
  wallet_type: 'mobile_money',
  request_type: 'funding',
  currency: 'ghs',
  amount: 20,
  external_wallet: { network: 'gh_one', phone_number: '+233241234567' },
}

const started = {
  id: expect.any(String),
  reference: expect.stringMatching(/^KV-\d+$/),
  status: 'pending',
}

export const moneyRows: Row[] = [
  {
    call: 'POST /api/v2/wallets/transfer/plan',
    body: { amount: 50, userPlanId: 110 },
    reply: {
      success: {
        plan: { id: 110, currentBalance: 50, totalFunded: 50, transactions: [{ type: 'fund' }] },
      },
    },
  },
  {
    call: 'POST /api/v2/wallets/transfer/plan',
    body: { amount: 50, userPlanId: 109 },
    status: 400,
    reply: { message: 'This plan is closed' },
  },
  {
    call: 'POST /api/v2/wallets/transfer/3/send-to-user',
    body: { amount: 10, pin: PIN },
    reply: {},
  },
  { call: 'POST /api/v2/wallets/transfer/1/bank', body: {}, reply: {} },
  {
    call: 'GET /api/v1/wallets',
    reply: [{ id: '1', owner_id: '1', currency: 'usd', balance: 2450, interest: 3.2 }],
  },
  { call: 'PATCH /api/v1/wallets/toggle-interest', body: { value: false }, reply: {} },
  {
    call: 'GET /api/v1/wallets',
    before: [{ call: 'PATCH /api/v1/wallets/toggle-interest', body: { value: false } }],
    reply: [{ balance: 2450, interest: 0, interest_enabled: false }],
  },
  {
    call: 'GET /api/v2/transactions?%24offset=47',
    reply: {
      data: [{ id: 1978 }, { id: 1977, amount: '400.00' }, { id: 1976, type: 'top up' }],
      transactions: [{ id: 1978 }, {}, {}],
      meta: { total: 50, offset: 47, limit: 10 },
    },
  },
  { call: 'GET /api/v2/transactions?status=pending+withdrawals', reply: { total: 1 } },
  {
    call: 'GET /api/v2/transaction/2024',
    reply: { transaction: { type: 'top up', amount: '500.00', isExternalCredit: true } },
  },
  { call: 'GET /api/v2/transaction/3001', status: 404, reply: { message: 'Not found' } },
  {
    call: 'GET /api/v2/transactions/exchange-rate',
    reply: { data: { toUsd: 1500, toNgn: 1460 } },
  },
  {
    call: 'GET /api/v2/transactions/processing-fee?amount=100.00',
    reply: {
      data: {
        amountUsd: 100,
        amountLocalCurr: 150_000,
        maxFeeUsd: 1.5,
        maxFeeLocalCurr: 2250,
        maxPayableUsd: 101.5,
        maxPayableLocalCurr: 152_250,
      },
    },
  },
  {
    call: 'POST /api/v2/transactions/initiate',
    body: { amount: 25 },
    reply: { data: { reference: started.reference, amountUsd: '25.00' } },
  },
  { call: 'POST /api/v2/transactions/9001/save', body: { paymentRef: 'KV-9001' }, reply: {} },
  {
    call: 'POST /api/v1/transaction-requests',
    body: cardFunding,
    reply: { ...started, flutterwave_key: expect.any(String), local_amount: 100 },
  },
  {
    call: 'POST /api/v1/transaction-requests',
    body: {
      wallet_type: 'bank_account',
      request_type: 'funding',
      currency: 'GBP',
      amount: 20,
      external_wallet: {},
    },
    reply: { ...started, provider_metadata: { buy_rate: 0.8, reference: started.reference } },
  },
  {
    call: 'POST /api/v1/transaction-requests',
    body: phoneFunding,
    reply: {
      ...started,
      authentication_url: expect.stringMatching(/^http:\/\/localhost:4000\/pay\/KV-\d+$/),
    },
  },
  { call: 'POST /api/v1/transaction-requests', body: bankWithdrawal, reply: started },
  {
    call: 'POST /api/v1/transaction-requests',
    body: {
      request_type: 'withdrawal',
      currency: 'USDT',
      amount: 40,
      pin: PIN,
      destination: '0x01',
      provider: 'lazerpay',
    },
    reply: started,
  },
  {
    call: 'POST /api/v1/transaction-requests',
    // A card is no bank account.
    body: { ...bankWithdrawal, external_wallet_id: 'wallet_2' },
    status: 404,
    reply: { message: 'Not found' },
  },
  {
    call: 'PUT /api/v1/transaction-requests/KV-9001/complete',
    before: [{ call: 'POST /api/v1/transaction-requests', body: cardFunding }],
    reply: { status: 'successful' },
  },
  {
    call: 'PUT /api/v1/transaction-requests/KV-9001/complete',
    before: [{ call: 'POST /api/v1/transaction-requests', body: { ...cardFunding, amount: 13 } }],
    reply: { status: 'failed' },
  },
  {
    call: 'PUT /api/v1/transaction-requests/KV-9001/complete',
    as: 3,
    before: [{ call: 'POST /api/v1/transaction-requests', body: cardFunding }],
    status: 404,
    reply: { message: 'Not found' },
  },
  { call: 'PATCH /api/v1/transaction-requests/transaction_2025/cancel', reply: {} },
  {
    call: 'PATCH /api/v1/transaction-requests/transaction_2024/cancel',
    status: 400,
    reply: { message: 'This transaction can no longer be cancelled' },
  },
]
