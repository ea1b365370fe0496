import { inspect } from 'node:util'

import { setItemToStorage } from '@/services/storage'

import { apiClient, newApiClient } from '.'

let answer: () => Promise<Response> | Response
let sent: Request

for (const client of [apiClient, newApiClient]) {
  client.defaults.env = {
    ...client.defaults.env,
    fetch: async (input, init) => {
      sent = new Request(input, init)
      return answer()
    },
  }
}

beforeEach(() => {
  answer = () => Response.json({})
})

test.each([
  ['wallets', undefined, 'wallets'],
  ['/wallets', undefined, 'wallets'],
  ['/plans', { $offset: 0, phone: '+234 80' }, 'plans?$offset=0&phone=%2B234+80'],
])('%s with %j goes to %s', async (path, params, expected) => {
  await newApiClient.get(path, { params })
  expect(sent.url).toBe(`http://localhost:4000/api/v1/${expected}`)
})

test('requests tell of the device and, once there is a session, of the user', async () => {
  await apiClient.get('/config', { headers: { device: 'mine', 'x-mine': 'stays' } })
  expect(Object.fromEntries(sent.headers)).toMatchObject({
    device: 'browser(browser)',
    osversion: '1',
    'kova-platform': 'mobile',
    'kova-platform-os': 'ios',
    'x-appsflyer-id': 'browser',
    'x-mine': 'stays',
  })
  expect(sent.headers.has('authorization')).toBe(false)

  deviceAnswers.attribution = { getId: () => Promise.reject(new Error('Switched off')) }
  await setItemToStorage('sessionToken', 'sess_1')
  await apiClient.get('/config')
  expect(sent.headers.get('authorization')).toBe('Bearer sess_1')
  expect(sent.headers.has('x-appsflyer-id')).toBe(false)
})

test.each([
  [
    'a refusal',
    () => Response.json({ message: 'Wrong PIN' }, { status: 400 }),
    {
      message: 'Request failed with status code 400',
      response: { status: 400, data: { message: 'Wrong PIN' } },
    },
  ],
  [
    'a page instead of data',
    () => new Response('<html>'),
    { message: "The server's answer cannot be read" },
  ],
  [
    'silence',
    () => new Promise<Response>((_, reject) => sent.signal.addEventListener('abort', reject)),
    { message: 'timeout of 50ms exceeded' },
  ],
  ['no server', () => Promise.reject(new TypeError('fetch failed')), { message: 'Network Error' }],
])('%s fails, and the error does not repeat what was sent', async (_, reply, expected) => {
  answer = reply
  const error: unknown = await apiClient
    .post(
      '/auth/pin-login',
      { pin: 'secret' },
      { headers: { authorization: 'secret' }, timeout: 50 },
    )
    .catch((failure: unknown) => failure)
  expect(error).toMatchObject(expected)
  expect(inspect(error, { depth: null })).not.toContain('secret')
})

test.each([
  [204, null],
  [200, 'OK'],
])('status %d with %p is a success', async (status, body) => {
  answer = () => new Response(body, { status })
  await expect(apiClient.delete('/user-plans/1')).resolves.toMatchObject({ status })
})
