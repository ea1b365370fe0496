import { useNavigation } from '@react-navigation/native'

import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { colors, controls } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'

export function AddMoney() {
  const navigation = useNavigation()

  return (
    <Box my="l">
      <Button
        preset="transparent"
        style={{
          minHeight: controls.height,
          padding: 0,
          borderWidth: 1,
          borderColor: colors.lightStroke,
        }}
        onPress={() => navigation.navigate(...paths.wallet({ screen: 'AddMoney' }))}
      >
        <Box flexDirection="row" alignItems="center">
          <Icon name="plus-dark-outline" />
          <Text variant="button-15-bold" color="neutral-dark-mode" ml="s">
            Add money
          </Text>
        </Box>
      </Button>
    </Box>
  )
}
