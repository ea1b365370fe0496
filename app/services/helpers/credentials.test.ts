import { checkPassword, validateEmail } from './credentials'
import { validatePassword } from './unplaced'

test.each([
  ['', null, null, null],
  ['abcdefg', null, null, null],
  ['Abcd_ef 1', true, true, null],
  ['abcdefgh!', true, null, true],
  ['é', null, null, true],
])('"%s"', (password, isLongerThan8, hasUpperCaseCharacter, hasSpecialCharacters) => {
  expect(checkPassword(password)).toEqual({
    isLongerThan8,
    hasUpperCaseCharacter,
    hasSpecialCharacters,
  })
})

test.each([
  ['ada@example.com', true],
  ['ada.example.com', false],
  ['', false],
])('the e-mail address "%s": %p', (email, isValid) => {
  expect(validateEmail.isValidSync({ email })).toBe(isValid)
})

test.each([
  ['Abcdef1!', true],
  ['.Abcdef1!', false],
  ['abcdefg1!', false],
])('the password "%s": %p', (password, isValid) => {
  expect(validatePassword.isValidSync({ password })).toBe(isValid)
})
