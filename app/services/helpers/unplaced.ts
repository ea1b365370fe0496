import { mixed, object, string } from 'yup'

import { MIN_PASSWORD_LENGTH, validateEmail } from './credentials'

// What no screen uses: each form has a schema of its own, and new passwords go by `checkPassword`.

export const loginDetailsConstraint = validateEmail.shape({
  password: string().required('Enter your password'),
})

export const signupDetailsConstraint = validateEmail.shape({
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
