import { Icon } from '@/components/icons'
import { Circle, Text, Touchable } from '@/components/primitives'

type Props = { checked: boolean; label: string; fontSize?: number; onPress?: () => void }

/** A tick in a circle: one of several choices, or, without `onPress`, a point of a list. */
export const Checkbox = ({ checked, label, fontSize, onPress }: Props) => (
  <Touchable
    role={onPress ? 'radio' : 'checkbox'}
    aria-checked={checked}
    aria-label={label}
    disabled={!onPress}
    onPress={onPress}
    style={{ flexDirection: 'row', alignItems: 'center', minHeight: onPress ? 44 : 30 }}
  >
    <Circle
      size={16}
      borderWidth={1}
      borderColor="primary"
      bg={checked ? 'primary' : 'transparent'}
    >
      {checked && <Icon name="check-white" size={6} />}
    </Circle>
    <Text variant="body-13-regular" fontSize={fontSize} ml="s">
      {label}
    </Text>
  </Touchable>
)
