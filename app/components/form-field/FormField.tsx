import type { ComponentProps } from 'react'
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form'

import { TextField } from '@/components/text-field/TextField'

type Props<Values extends FieldValues> = Omit<
  ComponentProps<typeof TextField>,
  'value' | 'errorText' | 'touched' | 'ref' | 'refs'
> & {
  control: Control<Values>
  name: FieldPath<Values>
}

/** A text field that a form knows by its name: the form can also put the focus into it. */
export function FormField<Values extends FieldValues>({
  control,
  name,
  onChangeText,
  onBlur,
  ...props
}: Props<Values>) {
  const { field, fieldState, formState } = useController({ control, name })

  return (
    <TextField
      {...props}
      ref={field.ref}
      value={field.value}
      errorText={fieldState.error?.message}
      touched={fieldState.isTouched || formState.isSubmitted}
      onChangeText={(text) => {
        field.onChange(text)
        onChangeText?.(text)
      }}
      onBlur={(event) => {
        field.onBlur()
        onBlur?.(event)
      }}
    />
  )
}
