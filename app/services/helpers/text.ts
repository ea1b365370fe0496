import { AppConstants } from '@/services/config'

/** At most `longest` characters, the dots included. */
export const truncateString = (text?: string | null, longest = 25) =>
  text && text.length > longest ? `${text.slice(0, longest - 3)}...` : (text ?? '')

/** "Well done, Ada": without the name where the profile has not loaded. */
export const addressed = (words: string, firstName?: string) =>
  firstName ? `${words}, ${firstName}` : words

export const removeAtSign = (username?: string | null) => username?.replace(/^@/, '') ?? ''

export const validatePlanName = (name?: string | null) =>
  Boolean(name && name.length <= AppConstants.MAX_PLAN_NAME_LENGTH)

/** Plans of the server have a `name`, those that are being created a `planName`. */
export const getPlanTitle = (plan?: { name?: string; planName?: string }, useName = false) =>
  useName ? plan?.name : plan?.planName

export const calculateQuestions = ({
  page = 0,
  total = 1,
}: { page?: number; total?: number } = {}) => ({
  title: `Question ${page} of ${total}`,
  progress: Math.floor((page * 100) / total),
})

/**
 * Comes along with what is copied from contacts or web pages. Two signs must stay: U+200D joins emoji,
 * and iPhones put U+2006 between syllables that are being typed.
 */
const UNSEEN = /[\u00AD\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g
const SPECIAL_BLANKS = /[\u00A0\u2009\u202F]/g

/** What was copied, as a keyboard would write it. */
export const toTypeable = (text?: string | null) =>
  text?.replace(UNSEEN, '').replace(SPECIAL_BLANKS, ' ') ?? ''
