import type { Row } from '../test-calls'

const accountCheck = (account_number: string) => ({
  wallet_type: 'bank_account',
  details: { account_number, bank_code: '902', bank_name: 'Beacon Bank' },
})

const coin = { wallet_type: 'crypto_wallet', metadata: { currency: 'usdt', network: 'tron' } }

const accountRequest = () => {
  const form = new FormData()
  const picture = new File(['picture'], 'picture.jpg', { type: 'image/jpeg' })
  form.append('wallet_type', 'virtual_account')
  form.append('id_front', picture)
  form.append('bank_statement', picture)
  for (const name of [
    'account_designation',
    'dob',
    'document][expiry_date',
    'document][issued_by',
    'document][issued_country_code',
    'document][issued_date',
    'document][number',
    'document][type',
    'address][city',
    'address][country',
    'address][number',
    'address][state',
    'address][street',
    'address][zip',
    'employment_status',
    'income_band',
    'occupation',
    'source_of_income',
  ]) {
    form.append(`details[${name}]`, name)
  }
  return form
}

export const payoutAccountsRows: Row[] = [
  {
    call: 'GET /api/v1/banks',
    reply: [{ code: '901', name: 'Acorn Bank' }, {}, {}, {}],
  },
  {
    call: 'GET /api/v1/external-wallets?wallet_type=card',
    reply: [{ details: { last_digits: '4242' } }, { details: { last_digits: '5454' } }],
  },
  {
    call: 'GET /api/v1/external-wallets?wallet_type=virtual_account&currency=NGN',
    reply: [{ status: 'active', details: { account_number: '9900112233' } }],
  },
  { call: 'GET /api/v1/external-wallets?wallet_type=virtual_account&currency=usd', reply: [] },
  {
    call: 'POST /api/v1/external-wallets',
    before: [{ call: 'POST /api/v1/external-wallets/verify', body: accountCheck('0123456780') }],
    body: {
      currency: 'NGN',
      wallet_type: 'bank_account',
      metadata: { token: 'bank_account_9001' },
    },
    reply: {
      wallet_type: 'bank_account',
      details: { account_number: '0123456780', account_name: 'Ada Obi', bank_name: 'Beacon Bank' },
    },
  },
  {
    call: 'POST /api/v1/external-wallets',
    body: {
      wallet_type: 'mobile_money',
      metadata: { currency: 'ghs', name: 'Mum', network: 'gh_two', phone_number: '+233241111111' },
    },
    reply: { details: { name: 'Mum', network_name: 'Ghana Two' } },
  },
  {
    call: 'POST /api/v1/external-wallets',
    before: [{ call: 'POST /api/v1/external-wallets', body: coin }],
    body: coin,
    // That of the first call.
    reply: { id: 'wallet_9002', details: { network: 'tron' } },
  },
  {
    call: 'POST /api/v1/external-wallets',
    body: { ...coin, metadata: { currency: 'dai', network: 'tron' } },
    status: 400,
    reply: { message: 'tron does not carry dai' },
  },
  {
    call: 'POST /api/v1/external-wallets',
    as: 2,
    body: coin,
    status: 403,
    reply: { message: 'Only verified users can deposit crypto' },
  },
  {
    call: 'POST /api/v1/external-wallets',
    body: { wallet_type: 'virtual_account', metadata: { currency: 'ngn' } },
    reply: { id: 'wallet_5' },
  },
  {
    call: 'POST /api/v1/external-wallets/verify',
    body: accountCheck('0123456780'),
    reply: {
      token: expect.any(String),
      details: { account_name: 'Ada Obi', bank_name: 'Beacon Bank', bank_id: '2' },
    },
  },
  ...[403, 422].map((status) => ({
    call: 'POST /api/v1/external-wallets/verify',
    body: accountCheck(`${status}3456780`),
    status,
    reply: { message: expect.any(String) },
  })),
  { call: 'DELETE /api/v1/external-wallets/wallet_2', reply: {} },
  {
    call: 'GET /api/v1/external-wallets?wallet_type=card',
    before: [{ call: 'DELETE /api/v1/external-wallets/wallet_2' }],
    reply: [{ id: 'wallet_3' }],
  },
  { call: 'GET /api/v1/external-wallet-requests/recent', reply: null },
  {
    call: 'GET /api/v1/external-wallet-requests/recent',
    before: [{ call: 'POST /api/v1/external-wallet-requests', body: accountRequest() }],
    reply: {
      request_status: 'pending',
      details: {
        KYCInformation: { birthDate: 'dob', document: { expirationDate: 'document][expiry_date' } },
      },
    },
  },
  {
    call: 'POST /api/v1/external-wallet-requests',
    before: [{ call: 'POST /api/v1/external-wallet-requests', body: accountRequest() }],
    body: accountRequest(),
    status: 400,
    reply: { message: 'Your last request is still being reviewed' },
  },
  { call: 'GET /api/v2/nubans', reply: { data: {} } },
  { call: 'POST /api/v2/nubans/generate', body: { bvn: '12345678901' }, reply: {} },
  {
    call: 'GET /api/v2/bank-accounts/get-banks',
    reply: { banks: [{ id: 1, rubiesCode: '000901' }, {}, {}, {}] },
  },
  {
    call: 'GET /api/v2/bank-accounts/user-accounts',
    before: [
      {
        call: 'POST /api/v2/bank-accounts/create-account',
        body: { accountNumber: '0123456780', bankId: 3, currency: 'NGN', country: 'NG' },
      },
    ],
    reply: { accounts: [{ bankName: 'Cedar Bank' }, { bankName: 'Acorn Bank' }] },
  },
  {
    call: 'POST /api/v2/bank-accounts/create-account',
    body: { accountNumber: '0123456780', bankId: 3, currency: 'NGN', country: 'NG' },
    reply: {},
  },
  {
    call: 'POST /api/v2/bank-accounts/resolve',
    body: { accountNumber: '0123456780', bankId: 3 },
    reply: { data: { data: { accountName: 'Ada Obi', bank: { name: 'Cedar Bank' } } } },
  },
  { call: 'DELETE /api/v2/bank-accounts/bank-account/1', reply: {} },
]
