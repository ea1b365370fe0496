import { useNavigation } from '@react-navigation/native'

import { Icon } from '@/components/icons'
import { Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'

export function CreatePlanCard() {
  const navigation = useNavigation()

  return (
    <Touchable
      onPress={() => navigation.navigate('CreatePlan')}
      style={{
        width: getComputedWidth(188),
        height: getComputedHeight(243),
        marginRight: 20,
        padding: 20,
        borderRadius: 12,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: `${colors.offWhite0004}1A`,
      }}
    >
      <Icon name="plus-circle" size={getComputedWidth(40)} />
      <Text variant="button-15-bold" textAlign="center" mt={12}>
        Create an investment plan
      </Text>
    </Touchable>
  )
}
