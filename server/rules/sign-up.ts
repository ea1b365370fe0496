import { parsePhoneNumberWithError } from 'libphonenumber-js/mobile'

import { newMember } from '../new-records'
import type { Member } from '../records'
import { refuse } from '../refuse'
import { findByEmail, newId, store } from '../store'
import { isSame } from '../values'

/** Of the calling codes that small neighbours share. */
const MAIN_COUNTRIES: Record<string, string> = { 1: 'US', 44: 'GB' }

/** What a profile says about its phone number. */
export function originOf(phone: string) {
  const parsed = parsePhoneNumberWithError(phone)
  const code = parsed.countryCallingCode
  return {
    phoneCountryCode: `+${code}`,
    country: MAIN_COUNTRIES[code] ?? parsed.getPossibleCountries()[0] ?? '',
  }
}

/** Refuses an address that somebody other than the member has. */
export function checkEmailIsFree(email: string, member?: Member) {
  const owner = findByEmail(email)
  if (owner && owner !== member) refuse('This email address is taken')
}

/** Refuses a number that somebody other than the member has. */
export function checkPhoneIsFree(phone: string, member?: Member) {
  const owner = [...store.members.values()].find(({ profile }) => profile.phone === phone)
  if (owner && owner !== member) refuse('This phone number is taken')
}

/** Some numbers are known well enough. */
export const needsCode = (phone: string) => !phone.endsWith('0000')

export function addMember(start: Omit<Parameters<typeof newMember>[0], 'id'>) {
  checkEmailIsFree(start.email)
  const member = newMember({ ...start, id: newId() })
  store.members.set(member.profile.id, member)
  return member
}

/** False for a code that the member cannot use: an unknown one, their own, or a second one. */
export function enterReferralCode(member: Member, code: string) {
  const owner = [...store.members.values()].find(({ profile }) =>
    isSame(profile.account.referral.code, code.trim()),
  )
  if (!owner || owner === member || member.profile.referralId) return false
  owner.profile.account.referral.signups += 1
  member.profile.referralId = owner.profile.account.uuid
  return true
}
