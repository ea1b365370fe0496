import type { Row } from '../test-calls'

function form(fields: Record<string, string>, ...pictures: string[]) {
  const body = new FormData()
  for (const [name, value] of Object.entries(fields)) body.append(name, value)
  for (const name of pictures) body.append(name, new Blob(['…'], { type: 'image/png' }), name)
  return body
}

const passport = (identifier: string) =>
  form({ identity_type: 'passport', identifier, country: 'ng' }, 'selfie', 'id_image')
const bvn = (identifier: string) =>
  form({ identity_type: 'bvn', identifier, country: 'ng' }, 'selfie')

const phone = { identity_type: 'phone_number', identifier: '+254712345678', country: 'ke' }
const code = { identity_type: 'phone_number', token: '123456' }
const sent = { verification_metadata: { provider_reference: expect.any(String) } }

const signIn = {
  call: 'POST /api/v2/auth/login',
  as: 0,
  body: { email: 'bola@example.com', password: 'Passw0rd!' },
}

export const identityRows: Row[] = [
  {
    call: 'GET /api/v1/identities/phone_number/+2348031234567/reverify',
    as: 0,
    reply: { should_reverify: true },
  },
  {
    call: 'GET /api/v1/identities/phone_number/+2348031230000/reverify',
    as: 0,
    reply: { should_reverify: false },
  },
  {
    call: 'GET /api/v1/identities/verification?identity_type=phone_number&identifier=+2348031234567&country=NG',
    as: 0,
    reply: { token: expect.any(String), identity: sent },
  },
  { call: 'POST /api/v1/identities', as: 2, body: phone, reply: sent },
  {
    call: 'PATCH /api/v1/identities',
    as: 2,
    body: { ...phone, identifier: '+2348012345678' },
    status: 400,
    reply: { message: 'This phone number is taken' },
  },
  {
    call: 'POST /api/v1/identities/verify',
    as: 2,
    body: code,
    status: 400,
    reply: { message: 'No phone number waits for a code' },
  },
  {
    before: [
      { call: 'PATCH /api/v1/identities', as: 2, body: phone },
      { call: 'POST /api/v1/identities/verify', as: 2, body: code },
    ],
    call: 'GET /api/v2/auth/profile',
    as: 2,
    reply: {
      phone: '+254712345678',
      phoneCountryCode: '+254',
      phoneNumberVerified: true,
      country: 'NG',
    },
  },
  {
    before: [{ call: 'POST /api/v1/identities', as: 2, body: bvn('12345678901') }],
    call: 'GET /api/v1/identities/bvn/reverify',
    as: 2,
    reply: { should_reverify: false },
  },
  {
    call: 'POST /api/v1/identities',
    as: 2,
    body: bvn('00000000000'),
    status: 400,
    reply: { message: 'This BVN is not valid' },
  },
  { call: 'PATCH /api/v1/identities/reset', body: { identity_type: 'bvn' }, reply: {} },
  {
    before: [{ call: 'PATCH /api/v1/identities/reset', body: { identity_type: 'bvn' } }],
    call: 'GET /api/v1/identities/bvn/reverify',
    reply: { should_reverify: true },
  },
  {
    call: 'POST /api/v1/identities',
    as: 2,
    body: passport('MANUAL1'),
    status: 400,
    reply: { message: 'We could not verify this document' },
  },
  {
    call: 'POST /api/v1/identities/manual',
    as: 2,
    body: passport('FAIL1'),
    status: 400,
    reply: { message: 'We could not verify this document' },
  },
  {
    before: [{ call: 'POST /api/v1/identities/manual', as: 2, body: passport('MANUAL1') }],
    call: 'GET /api/v2/auth/profile',
    as: 2,
    reply: {
      metadata: { idVerified: false },
      verification: { proofOfIdStatus: 'pending approval' },
    },
  },
  {
    before: [{ call: 'POST /api/v1/identities', as: 2, body: passport('A1234') }, signIn],
    call: 'GET /api/v2/auth/profile',
    as: 2,
    reply: { metadata: { idVerified: true }, verification: { proofOfIdStatus: 'approved' } },
  },
  {
    before: [{ call: 'POST /api/v1/identities', as: 2, body: passport('DECLINE1') }, signIn],
    call: 'GET /api/v2/auth/profile',
    as: 2,
    reply: { metadata: { idVerified: false }, verification: { proofOfIdStatus: 'declined' } },
  },
]
