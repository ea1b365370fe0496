import type { ComponentProps } from 'react'

import { RadioButton } from '@/components/ui-kit/radio-button/RadioButton'

type NewCheckboxProps = Omit<ComponentProps<typeof RadioButton>, 'children'> & { label: string }

/** One of several options of which the user picks one. */
export const NewCheckbox = ({ label, ...props }: NewCheckboxProps) => (
  <RadioButton
    radioButtonSize={20}
    textStyle={{ marginLeft: 6 }}
    containerStyle={{ marginTop: 0, marginBottom: 22 }}
    {...props}
  >
    {label}
  </RadioButton>
)
