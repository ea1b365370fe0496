import { getPhoneNumber } from './phone-numbers'

test.each([
  ['0803 123 4567', 'NG', { country: 'NG', phone: '+2348031234567' }],
  ['+233241234567', { defaultCountry: 'NG' }, { country: 'GH', phone: '+233241234567' }],
  ['0803123', 'NG', undefined],
  ['01 280 0000', 'NG', undefined],
])('the phone number %s', (phone, country, expected) => {
  const found = getPhoneNumber(phone, country)
  expect(found && { country: found.country, phone: found.phone }).toEqual(expected)
})
