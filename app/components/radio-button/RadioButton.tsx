import type { ComponentProps } from 'react'

import { RadioButton as KitRadioButton } from '@/components/ui-kit/radio-button/RadioButton'

type Props = Omit<ComponentProps<typeof KitRadioButton>, 'children'> & {
  text?: string
  isClickable?: boolean
}

export function RadioButton({ text, isClickable = true, ...props }: Props) {
  return (
    <KitRadioButton disabled={!isClickable} {...props}>
      {text}
    </KitRadioButton>
  )
}
