import { Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { text: string; disabled?: boolean; onPress: () => void }

/** A small button beside what it works on. */
export const Chip = ({ text, disabled = false, onPress }: Props) => (
  <Touchable
    hitSlop={8}
    disabled={disabled}
    style={{
      paddingHorizontal: 12,
      paddingVertical: 6,
      borderRadius: 20,
      backgroundColor: colors.offWhite0003,
      opacity: disabled ? 0.5 : 1,
    }}
    onPress={() => onPress()}
  >
    <Text variant="button-14-medium" fontSize={12} color="primary">
      {text}
    </Text>
  </Touchable>
)
