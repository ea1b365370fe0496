import { object, string } from 'yup'

/** Of new passwords. */
export const MIN_PASSWORD_LENGTH = 8
/** Of those that people already have: pages that ask for one wait for as many characters. */
export const SHORTEST_PASSWORD = 8

/**
 * The rule for new passwords: each flag is true once its requirement is met, and null until then.
 */
export const checkPassword = (password: string) => ({
  isLongerThan8: password.length >= MIN_PASSWORD_LENGTH || null,
  hasUpperCaseCharacter: /[A-Z]/.test(password) || null,
  hasSpecialCharacters: /[^\w\s]/.test(password) || null,
})

export const isSameEmail = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

const NO_EMAIL = 'Provide a valid email address'

export const validateEmail = object({
  // By itself the e-mail rule lets an empty text pass.
  email: string().required(NO_EMAIL).email(NO_EMAIL),
})
