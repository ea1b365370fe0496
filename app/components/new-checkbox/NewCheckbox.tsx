import { Circle, Text, Touchable, type TouchableProps } from '@/components/primitives'

type NewCheckboxProps = TouchableProps & { label: string; checked: boolean }

/** One of several options of which the user picks one. */
export function NewCheckbox({ label, checked, ...props }: NewCheckboxProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={checked}
      hitSlop={12}
      style={{ flexDirection: 'row', alignItems: 'center', marginBottom: 22 }}
      {...props}
    >
      <Circle size={20} mr={13} borderWidth={1} borderColor="primary">
        {checked && <Circle size={10} bg="primary" />}
      </Circle>
      <Text variant="body-15-regular" color="neutral-dark-mode" flexShrink={1}>
        {label}
      </Text>
    </Touchable>
  )
}
