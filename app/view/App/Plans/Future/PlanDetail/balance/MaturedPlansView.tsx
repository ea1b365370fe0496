import { useNavigation } from '@react-navigation/native'

import type { UserPlan } from '@/api/types/plans'
import { Button } from '@/components/buttons/Button'
import { Box, Circle, Text } from '@/components/primitives'
import { paths } from '@/navigation/paths'
import { RemoteImage } from '@/platform/remoteImage'

type Props = { plan: UserPlan }

/** Follows the balance of a plan that has paid out. */
export function MaturedPlansView({ plan }: Props) {
  const navigation = useNavigation()

  const reinvest = () =>
    navigation.navigate(
      ...paths.wallet({
        screen: 'SendToPlan',
        params: { plan, amount: String(plan.currentBalance) },
      }),
    )

  return (
    <Box alignItems="center" px="m" pt="xl">
      <Circle size={84} bg="teal004">
        <RemoteImage
          source={require('@/assets/images/build-wealth-plan.png')}
          style={{ width: 60, height: 60 }}
        />
      </Circle>
      <Text role="heading" variant="header-h2-20-bold" textAlign="center" mt="m" mb={4}>
        Plan Matured & Closed
      </Text>
      <Text color="soft-tect" textAlign="center" maxWidth={290}>
        Your capital and returns have been deposited in your Kova Wallet.
      </Text>
      <Box alignSelf="stretch" mt="l">
        <Button text="Go to Wallet" onPress={() => navigation.navigate(...paths.walletTab)} />
        <Button preset="transparent" text="Reinvest Funds" onPress={reinvest} />
      </Box>
    </Box>
  )
}
