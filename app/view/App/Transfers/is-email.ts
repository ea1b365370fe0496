import { string } from 'yup'

const rule = string().required().email()

export const isEmail = (text: string) => rule.isValidSync(text)
