import { cleanBreadcrumb, cleanReport } from './reportPrivacy'

test.each([
  ['https://kova.example/api/v2/auth/verify/123456', 'https://kova.example/api/v2/auth/verify/*'],
  [
    'https://kova.example/auth/verify-email?email=ada%40x.example',
    'https://kova.example/auth/verify-email',
  ],
  [
    'http://localhost:4000/identities/phone_number/%2B23480/reverify',
    'http://localhost:4000/identities/phone_number/*/reverify',
  ],
  ['Opened kovafund://reset/aB3x?token=1 twice', 'Opened kovafund://reset/* twice'],
  ['https://ada:secret@kova.example/users/ada@x.example#top', 'https://kova.example/users/*'],
])('of %s a report keeps %s', (text, kept) => {
  const request = { category: 'xhr', data: { method: 'GET', status_code: 401, url: text } }
  const report = cleanReport({
    type: undefined,
    message: text,
    exception: { values: [{ type: 'Error', value: text }] },
    breadcrumbs: [request],
  })
  expect(report).toMatchObject({
    message: kept,
    exception: { values: [{ type: 'Error', value: kept }] },
    breadcrumbs: [{ category: 'xhr', data: { method: 'GET', status_code: 401, url: kept } }],
  })
})

test('what the phone notes beside the address goes too', () => {
  const data = {
    url: 'https://kova.example/auth',
    'http.query': 'email=ada',
    arguments: ['https://x.example/1'],
  }
  expect(cleanBreadcrumb({ message: 'Sent', data })).toEqual({
    message: 'Sent',
    data: { url: 'https://kova.example/auth', arguments: ['https://x.example/*'] },
  })
})
