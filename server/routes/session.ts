import { bearerOf } from '../caller'
import { createRoutes, filledText, readBody } from '../http'
import { refuse } from '../refuse'
import { walletStatsOf } from '../rules/money'
import { checkCode, newToken, signIn } from '../rules/session'
import { findByEmail } from '../store'

export const session = createRoutes()

session.post('/api/v2/auth/login', (call) => {
  const { email, password } = readBody(call, { email: filledText, password: filledText })
  const member = findByEmail(email)
  if (member?.password !== password) refuse('Incorrect email or password')
  return call.json(signIn(member))
})

session.post('/api/v2/auth/pin-login', (call) => {
  const { email, pin } = readBody(call, { email: filledText, pin: filledText })
  const member = findByEmail(email)
  if (member?.pin !== pin) refuse('Incorrect email or PIN')
  return call.json(signIn(member))
})

session.get('/api/v2/auth/profile', (call) => call.json(call.get('caller').profile))

session.get('/api/v2/auth/stats', (call) => call.json({ data: walletStatsOf(call.get('caller')) }))

// Mails and messages go nowhere; whether an address is known stays a secret.
for (const path of ['verify-email', 'reset-password', 'verify-phone']) {
  session.get(`/api/v2/auth/${path}`, (call) => call.json({}))
}

session.patch('/api/v2/auth/reset-password', (call) => {
  const caller = call.get('caller')
  caller.password = readBody(call, { password: filledText }).password
  return call.json({ data: caller.profile })
})

session.patch('/api/v2/auth/verify/:code', (call) => {
  const { profile } = call.get('caller')
  checkCode(call.req.param('code'))
  profile.emailVerified = true
  return call.json({ token: bearerOf(call), country: profile.country, name: profile.firstName })
})

session.patch('/api/v2/auth/reset/:code', (call) => {
  const { email } = readBody(call, { email: filledText })
  checkCode(call.req.param('code'))
  const member = findByEmail(email) ?? refuse('Invalid code')
  const { country, firstName } = member.profile
  return call.json({ token: newToken(member), country, name: firstName })
})

session.patch('/api/v1/auth/verify/:code', (call) => {
  checkCode(call.req.param('code'))
  call.get('caller').profile.emailVerified = true
  return call.json({})
})
