import type { Row } from '../test-calls'

const picture = new FormData()
picture.append('image', new Blob(['…'], { type: 'image/png' }), 'me.png')

const password = 'Passw0rd!'
const ada = {
  id: 1,
  firstName: 'Ada',
  lastName: 'Obi',
  username: 'ada_obi',
  email: 'ada@example.com',
}

export const newcomer = {
  first_name: 'Efua',
  last_name: 'Owusu',
  email_address: 'efua@example.com',
  date_of_birth: '1995-06-30T00:00:00.000Z',
  // Needs no code.
  phone_number: '+233241230000',
  password,
  transaction_pin: '135790',
  newsletter_subscribed: true,
}
const signUp = { call: 'POST /api/v1/users/signup', as: 0 }

const settings = {
  employmentStatus: 'Student',
  gender: 'Male',
  jobSector: '',
  maritalStatus: '',
  monthlyIncomeRange: '',
}

const kin = {
  userId: 1,
  firstName: 'Chidi',
  lastName: 'Obi',
  email: 'chidi@example.com',
  phone: '+23408031234567',
  phoneCountryCode: '+234',
  relationship: 'Brother',
  bankId: 2,
  bankName: 'Beacon Bank',
  accountNumber: '0123456789',
}

export const usersRows: Row[] = [
  // Joining
  {
    ...signUp,
    body: newcomer,
    reply: { token: 'sess_9001_9002', id: 9001, uuid: expect.any(String) },
  },
  {
    before: [{ ...signUp, body: newcomer }],
    call: 'GET /api/v2/auth/profile',
    as: 9001,
    reply: {
      name: 'Efua Owusu',
      country: 'GH',
      phoneCountryCode: '+233',
      dob: '1995-06-30',
      phoneNumberVerified: true,
      emailVerified: false,
    },
  },
  {
    ...signUp,
    body: { ...newcomer, email_address: 'ADA@example.com' },
    status: 400,
    reply: { message: 'This email address is taken' },
  },
  {
    ...signUp,
    body: { ...newcomer, phone_number: '+2348012345678' },
    status: 400,
    reply: { message: 'This phone number is taken' },
  },
  {
    ...signUp,
    body: { ...newcomer, phone_number: '+233241234568' },
    status: 400,
    reply: { message: 'Confirm your phone number first' },
  },
  {
    ...signUp,
    body: { ...newcomer, transaction_pin: '1234' },
    status: 400,
    reply: { message: 'transaction_pin must be 6 digits' },
  },
  {
    call: 'POST /api/v2/users',
    as: 0,
    body: { email: 'efua@example.com', password },
    reply: { id: 9001, country: 'NG' },
  },
  {
    call: 'POST /api/v1/users/survey',
    as: 2,
    body: { information_source: 'Friends', referral_code: 'NOBODY' },
    reply: {},
  },
  {
    before: [
      {
        call: 'POST /api/v1/users/survey',
        as: 2,
        body: { information_source: 'Friends', referral_code: 'ADA10' },
      },
    ],
    call: 'GET /api/v2/auth/profile',
    reply: { account: { referral: { signups: 3 } } },
  },
  {
    call: 'PUT /api/v2/users/refer-users/referral',
    as: 2,
    body: { referralCode: 'ada10' },
    reply: { referralId: expect.any(String) },
  },
  {
    call: 'PUT /api/v2/users/refer-users/referral',
    body: { referralCode: 'ADA10' },
    status: 400,
    reply: { message: 'You cannot use this referral code' },
  },
  { call: 'POST /api/v2/auth/affiliate/register', reply: { isApproved: true } },
  { call: 'POST /api/v2/auth/affiliate/register', as: 2, reply: { isApproved: false } },

  // Finding each other
  {
    call: 'GET /api/v1/users?identifier=%40ADA&offset=0&limit=10',
    as: 2,
    reply: { items: [ada], item_count: 1 },
  },
  {
    call: 'GET /api/v1/users?identifier=ada&offset=0&limit=10',
    reply: { items: [], item_count: 0 },
  },
  { call: 'GET /api/v1/users/Ada@example.com', as: 2, reply: ada },
  { call: 'GET /api/v1/users/ada', status: 404, reply: { message: 'Not found' } },
  {
    call: 'PATCH /api/v1/users/username',
    as: 2,
    body: { username: 'bola_1' },
    reply: { username: 'bola_1' },
  },
  {
    call: 'PATCH /api/v1/users/username',
    as: 2,
    body: { username: 'Ada_Obi' },
    status: 400,
    reply: { message: 'This username is taken' },
  },

  // The account
  {
    before: [
      { call: 'PUT /api/v2/users/1?include=account.profile_setting', body: { pin: '135790' } },
    ],
    call: 'POST /api/v2/auth/pin-login',
    as: 0,
    body: { email: 'ada@example.com', pin: '135790' },
    reply: { id: 1 },
  },
  { call: 'PUT /api/v2/users/1', body: { profilePicUrl: '' }, reply: { data: { id: 1 } } },
  {
    call: 'PUT /api/v2/users/1',
    body: { emailVerified: true },
    status: 400,
    reply: { message: 'profilePicUrl or pin is missing' },
  },
  {
    call: 'PUT /api/v2/users/2',
    body: { pin: '135790' },
    status: 400,
    reply: { message: 'Not allowed' },
  },
  {
    before: [{ call: 'DELETE /api/v2/users/2', as: 2, body: { password } }],
    call: 'GET /api/v2/auth/profile',
    as: 2,
    status: 401,
    reply: { message: 'Login session expired' },
  },
  {
    call: 'DELETE /api/v2/users/2',
    as: 2,
    body: { password: 'wrong' },
    status: 400,
    reply: { message: 'Incorrect password' },
  },
  {
    call: 'DELETE /api/v2/users/1',
    body: { password },
    status: 400,
    reply: { message: 'Withdraw your money first' },
  },
  {
    call: 'GET /api/v2/users/1/get-wallet',
    reply: {
      data: {
        wallet: {
          balance: '2450.00',
          balanceUsd: '2450.00',
          totalBalance: '6375.40',
          interest: 3.2,
          interestEnabled: true,
        },
      },
    },
  },
  {
    call: 'GET /api/v2/users/1/get-statement?startDate=2024-01-01&endDate=2024-01-31&planIds=101,102',
    reply: {},
  },
  {
    call: 'GET /api/v2/users/1/get-statement?startDate=2024-02-01&endDate=2024-01-31',
    status: 400,
    reply: { message: 'startDate must not be after endDate' },
  },
  { call: 'POST /api/v2/users/1/verify-password', body: { password }, reply: {} },
  {
    before: [
      {
        call: 'POST /api/v2/users/1/change-email',
        body: { email: 'ada.obi@example.com', password },
      },
    ],
    call: 'GET /api/v2/auth/profile',
    reply: { email: 'ada.obi@example.com', emailVerified: false },
  },
  {
    call: 'POST /api/v2/users/1/change-email',
    body: { email: 'bola@example.com', password },
    status: 400,
    reply: { message: 'This email address is taken' },
  },
  {
    call: 'POST /api/v2/users/1/image',
    body: picture,
    reply: { url: expect.stringContaining('http://localhost:4000/files/') },
  },
  {
    call: 'POST /api/v2/users/2/profile-settings',
    as: 2,
    body: settings,
    reply: { data: { id: 2, account: { profileSettings: settings } } },
  },
  { call: 'POST /api/v2/users/1/documents', body: {}, reply: {} },

  // Next of kin
  { call: 'GET /api/v2/next-of-kins', reply: { data: null } },
  { call: 'POST /api/v2/next-of-kins', body: kin, reply: {} },
  {
    before: [
      { call: 'POST /api/v2/next-of-kins', body: kin },
      { call: 'PUT /api/v2/next-of-kins/9001', body: { ...kin, relationship: 'Cousin' } },
    ],
    call: 'GET /api/v2/next-of-kins',
    reply: { data: { ...kin, id: 9001, relationship: 'Cousin', bank: { name: 'Beacon Bank' } } },
  },
  {
    call: 'PUT /api/v2/next-of-kins/9001',
    body: kin,
    status: 404,
    reply: { message: 'Not found' },
  },
  { call: 'POST /api/v2/devices', body: { token: 'push-token' }, reply: {} },
]
