import { Text, type TextProps } from '@/components/primitives'

/** A quiet way on below a main button, as high as a finger needs. */
export const TextLink = ({ disabled = false, onPress, ...props }: TextProps) => (
  <Text
    role="button"
    aria-disabled={disabled}
    variant="links-15-bold"
    color={disabled ? 'soft-tect' : 'primary'}
    textAlign="center"
    py={11}
    onPress={disabled ? undefined : onPress}
    {...props}
  />
)
