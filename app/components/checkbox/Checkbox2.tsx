import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'

type Props = { checked: boolean; label: string; onPress: () => void }

export const Checkbox2 = ({ checked, label, onPress }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={checked}
    aria-label={label}
    onPress={onPress}
    style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 12 }}
  >
    <Box
      width={18}
      height={18}
      borderRadius={2}
      borderWidth={1}
      borderColor="primary"
      bg={checked ? 'primary' : 'white'}
      alignItems="center"
      justifyContent="center"
    >
      {checked && <Icon name="check-white" size={8} />}
    </Box>
    <Text variant="reg-14-text" flex={1} ml={12}>
      {label}
    </Text>
  </Touchable>
)
