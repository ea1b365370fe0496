import { string } from 'yup'

import { getPhoneNumber } from '@/components/money-format/money'

/** For the `phone` of a form that also holds its `countryCode`. */
export const phoneNumberSchema = string()
  .required('Phone number is required')
  .test('phone', 'Phone number is invalid', (phone, { parent }) =>
    Boolean(getPhoneNumber(phone, parent.countryCode)),
  )
