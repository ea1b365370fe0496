import type { ComponentProps, ReactNode } from 'react'

import { ActionInput } from '@/components/action-input/ActionInput'
import { KovaInput } from '@/components/kova-input/KovaInput'

type NumericInputProps = Omit<ComponentProps<typeof KovaInput>, 'label' | 'placeholder'> & {
  placeHolderText?: string
  placeHolderTextColor?: string
  /** Writes "Phone Number" on the border. */
  hasLabel?: boolean
}

export const NumericInput = ({
  placeHolderText,
  placeHolderTextColor,
  hasLabel = false,
  ...props
}: NumericInputProps) => (
  <KovaInput
    label={hasLabel ? 'Phone Number' : undefined}
    usePlaceholder
    placeholder={placeHolderText}
    placeholderTextColor={placeHolderTextColor}
    {...props}
  />
)

type InputProps = {
  placeHolderText?: string
  hasIcon?: boolean
  Icon?: ReactNode
  onPress: () => void
}

/** A button in the shape of a field. */
export const Input = ({ placeHolderText = '', hasIcon = false, Icon, onPress }: InputProps) => (
  <ActionInput label={placeHolderText} rightIcon={hasIcon && Icon} onPress={onPress} />
)
