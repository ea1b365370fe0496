import { FieldError } from '@/components/field/FieldError'

type ErrorTextProps = {
  text?: string
  /** Whether the user has been in the field: its error does not show before. */
  touched?: boolean
}

export const ErrorText = ({ text, touched }: ErrorTextProps) =>
  text && touched ? <FieldError>{text}</FieldError> : null
