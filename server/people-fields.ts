import { parsePhoneNumberFromString } from 'libphonenumber-js/mobile'

import { filledText, withPlus } from './http'
import { refuse } from './refuse'

// Readers of what calls about people send; see readBody().

const formed = (pattern: RegExp, expected: string) => (value: unknown, name: string) => {
  const given = filledText(value, name).trim()
  return pattern.test(given) ? given : refuse(`${name} must be ${expected}`)
}

export const emailAddress = formed(/^[^\s@]+@[^\s@]+\.[^\s@]+$/, 'an email address')

export const newPin = formed(/^\d{6}$/, '6 digits')

/** With or without a time after it. */
export function day(value: unknown, name: string) {
  const given = filledText(value, name)
  const isDate = /^\d{4}-\d\d-\d\d/.test(given) && !Number.isNaN(Date.parse(given))
  return isDate ? given.slice(0, 10) : refuse(`${name} must be a date`)
}

/** With "+" and calling code. */
export function phoneNumber(value: unknown, name: string): string {
  const phone = parsePhoneNumberFromString(withPlus(filledText(value, name)))
  return phone?.isPossible()
    ? phone.number
    : refuse(`${name} must be a phone number with its calling code`)
}
