import { useNavigation } from '@react-navigation/native'

import { Icon } from '@/components/icons'
import { Box, Circle, Text, Touchable } from '@/components/primitives'
import { paths } from '@/navigation/paths'

const ACTIONS = [
  {
    label: 'Withdraw',
    icon: 'withdraw-dark',
    ground: 'offWhite0003',
    screen: 'SelectWithdrawalCurrency',
  },
  { label: 'Fund wallet', icon: 'plus-white', ground: 'teal001', screen: 'AddMoney' },
  { label: 'Transfer', icon: 'transfer-dark', ground: 'offWhite0003', screen: 'TransferOptions' },
] as const

export function WalletAction() {
  const navigation = useNavigation()

  return (
    <Box
      flexDirection="row"
      justifyContent="space-evenly"
      borderWidth={1}
      borderColor="offWhite0003"
      borderRadius="l"
    >
      {ACTIONS.map(({ label, icon, ground, screen }) => (
        <Touchable
          key={label}
          style={{ flex: 1, alignItems: 'center', gap: 8, paddingVertical: 16 }}
          onPress={() => navigation.navigate(...paths.wallet({ screen }))}
        >
          <Circle size={44} bg={ground}>
            <Icon name={icon} />
          </Circle>
          <Text variant="body-13-regular">{label}</Text>
        </Touchable>
      ))}
    </Box>
  )
}
