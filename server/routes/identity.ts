import { bearerOf, findCaller } from '../caller'
import { CONFIG } from '../catalogues'
import {
  createRoutes,
  filledText,
  oneOf,
  optional,
  readBody,
  record,
  upload,
  type Call,
} from '../http'
import { phoneNumber } from '../people-fields'
import { refuse } from '../refuse'
import { startIdReview } from '../rules/reviews'
import { checkCode } from '../rules/session'
import { checkPhoneIsFree, needsCode, originOf } from '../rules/sign-up'
import { newId, store } from '../store'
import { isSame } from '../values'

export const identity = createRoutes()

// Phone numbers

const phoneFields = {
  identity_type: oneOf('phone_number'),
  identifier: phoneNumber,
  country: filledText,
}

const newCheck = () => ({ verification_metadata: { provider_reference: `sms_${newId()}` } })

identity.get('/api/v1/identities/phone_number/:phone/reverify', (call) => {
  const phone = phoneNumber(call.req.param('phone'), 'phone')
  return call.json({ should_reverify: needsCode(phone) })
})

identity.get('/api/v1/identities/verification', (call) => {
  const { identifier } = record(phoneFields)(call.req.query(), '')
  const token = `phone_${newId()}`
  store.phoneChecks.set(token, identifier)
  return call.json({ token, identity: newCheck() })
})

identity.post('/api/v1/identities/verify', (call) => {
  const signUpPhone = store.phoneChecks.get(bearerOf(call))
  const member = signUpPhone ? undefined : findCaller(call)
  const { token } = readBody(call, { identity_type: oneOf('phone_number'), token: filledText })
  checkCode(token)

  if (signUpPhone) store.confirmedPhones.add(signUpPhone)
  if (member) {
    const phone = member.requestedPhone ?? refuse('No phone number waits for a code')
    checkPhoneIsFree(phone, member)
    const { phoneCountryCode } = originOf(phone)
    Object.assign(member.profile, { phone, phoneCountryCode, phoneNumberVerified: true })
  }
  return call.json({})
})

/** The member keeps the former number until the code for the new one is in. */
function requestPhone(call: Call) {
  const caller = call.get('caller')
  const { identifier } = readBody(call, phoneFields)
  checkPhoneIsFree(identifier, caller)
  caller.requestedPhone = identifier
  return call.json(newCheck())
}

identity.patch('/api/v1/identities', requestPhone)

// Documents

identity.post('/api/v1/identities', (call) => {
  const { identity_type } = readBody(call, { identity_type: filledText })
  if (identity_type === 'phone_number') return requestPhone(call)

  const { identifier } = readBody(call, { identifier: filledText, selfie: upload })
  if (identity_type !== 'bvn') return submitDocument(call, /^(FAIL|MANUAL)/i)

  if (!/^\d{11}$/.test(identifier) || Number(identifier) === 0) refuse('This BVN is not valid')
  call.get('caller').profile.bvnVerified = true
  return call.json({})
})

identity.post('/api/v1/identities/manual', (call) => submitDocument(call, /^FAIL/i))

function submitDocument(call: Call, refused: RegExp) {
  const { identity_type, identifier, country } = readBody(call, {
    identity_type: filledText,
    identifier: filledText,
    country: filledText,
    id_image: optional(upload),
  })
  const isKnown = CONFIG.identity_type.some(
    (row) => row.code === identity_type && isSame(row.country, country),
  )
  if (!isKnown) refuse(`${identity_type} is no document of ${country}`)
  if (refused.test(identifier)) refuse('We could not verify this document')
  startIdReview(call.get('caller'), /^DECLINE/i.test(identifier))
  return call.json({})
}

// Checking again

identity.get('/api/v1/identities/:type/reverify', (call) => {
  oneOf('bvn')(call.req.param('type'), 'type')
  return call.json({ should_reverify: !call.get('caller').profile.bvnVerified })
})

identity.patch('/api/v1/identities/reset', (call) => {
  readBody(call, { identity_type: oneOf('bvn') })
  call.get('caller').profile.bvnVerified = false
  return call.json({})
})
