import type { Row } from '../test-calls'

const login = {
  token: expect.stringMatching(/^sess_1_\d+$/),
  country: 'NG',
  id: 1,
  uuid: expect.any(String),
}

export const sessionRows: Row[] = [
  {
    call: 'POST /api/v2/auth/login',
    as: 0,
    body: { email: 'ADA@example.com', password: 'Passw0rd!' },
    reply: login,
  },
  {
    call: 'POST /api/v2/auth/login',
    as: 0,
    body: { email: 'ada@example.com', password: 'passw0rd!' },
    status: 400,
    reply: { message: 'Incorrect email or password' },
  },
  {
    call: 'POST /api/v2/auth/pin-login',
    as: 0,
    body: { email: 'ada@example.com', pin: '246810' },
    reply: login,
  },
  {
    call: 'GET /api/v2/auth/profile',
    reply: { id: 1, username: 'ada_obi', referralId: null, metadata: { idVerified: true } },
  },
  {
    call: 'GET /api/v2/auth/stats',
    reply: {
      data: {
        totalBalance: 6375.4,
        investmentBalance: 3925.4,
        totalDeposited: 3670,
        totalReturns: 255.4,
        totalPaidOut: 0,
        percentageChange: 6.96,
      },
    },
  },
  { call: 'GET /api/v2/auth/verify-email?email=ada@example.com&phone=', reply: {} },
  { call: 'GET /api/v2/auth/verify-phone?phone=%2B2348012345678', reply: {} },
  { call: 'GET /api/v2/auth/reset-password?email=nobody@example.com', as: 0, reply: {} },
  {
    call: 'PATCH /api/v2/auth/verify/123456',
    as: 2,
    body: { email: 'bola@example.com' },
    reply: { token: 'sess_2_1', country: 'NG', name: 'Bola' },
  },
  {
    call: 'PATCH /api/v2/auth/reset/123456',
    as: 0,
    body: { email: 'ada@example.com' },
    reply: { token: login.token, country: 'NG', name: 'Ada' },
  },
  {
    call: 'PATCH /api/v2/auth/reset/654321',
    as: 0,
    body: { email: 'ada@example.com' },
    status: 400,
    reply: { message: 'Invalid code' },
  },
  { call: 'PATCH /api/v1/auth/verify/123456', body: { email: 'ada@example.com' }, reply: {} },
  {
    call: 'PATCH /api/v2/auth/reset-password',
    body: { password: 'N3w-Passw0rd' },
    reply: { data: { id: 1 } },
  },
]
