import { getPhoneNumber } from '@/services/phone-numbers'

/** What is wrong with a typed number, or with the country chosen beside it. */
export function findPhoneProblem(phone: string, countryCode?: string) {
  if (getPhoneNumber(phone, countryCode)) {
    return countryCode ? undefined : 'Please enter your phone country code'
  }
  const problem = phone ? 'Please enter a valid phone number' : 'Please enter a phone number'
  return countryCode ? problem : `${problem} and country code`
}
