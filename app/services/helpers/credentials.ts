import { mixed, object, string } from 'yup'

/** Of new passwords. */
export const MIN_PASSWORD_LENGTH = 8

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
// By itself the e-mail rule lets an empty text pass.
const email = string().required(NO_EMAIL).email(NO_EMAIL)

export const validateEmail = object({ email })

export const loginDetailsConstraint = object({
  email,
  password: string().required('Enter your password'),
})

export const signupDetailsConstraint = object({
  email,
  firstName: string().required('Enter your First Name'),
  lastName: string().required('Enter your Last Name'),
  phone: string().required('Provide a valid Phone Number'),
  dob: mixed().required(),
})

export const validatePassword = object({
  password: string()
    .min(MIN_PASSWORD_LENGTH, `Minimum of ${MIN_PASSWORD_LENGTH} characters`)
    .matches(
      /^(?![.\n])(?=.*\d)(?=.*[!@#$%^?&*])(?=.*[A-Z])(?=.*[a-z]).+$/,
      'Can only match certain characters',
    ),
})
