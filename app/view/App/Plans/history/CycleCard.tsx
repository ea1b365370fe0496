import dayjs from 'dayjs'
import { StyleSheet } from 'react-native'

import type { UserPlan } from '@/api/types/plans'
import { Box, Text, Touchable } from '@/components/primitives'
import { radii } from '@/components/theme/tokens'
import { RemoteImage } from '@/platform/remoteImage'
import { calculatePlanPercentageInc } from '@/services/format-amount'
import { renderBalance } from '@/services/vocabulary'
import { useAppSelector } from '@/store/hooks'
import { getPlanImage } from '@/store/plan/images'
import { selectPlanTypeImages } from '@/store/plan/selectors'

type Props = { plan: UserPlan; onPress: () => void }

/** A plan as it was when it matured. */
export function CycleCard({ plan, onPress }: Props) {
  const images = useAppSelector(selectPlanTypeImages(plan.category))
  const isVisible = useAppSelector((state) => state.wallet.isTotalBalanceVisible)
  const { percentageIncrease, isPositive } = calculatePlanPercentageInc(plan.returns)

  return (
    <Touchable style={styles.card} onPress={onPress}>
      <Box height={101} borderRadius="l" overflow="hidden" mb={12}>
        <RemoteImage source={getPlanImage(plan, images)} style={StyleSheet.absoluteFill} />
        {plan.isClosed && (
          <Box style={[styles.badge, { top: 8, left: 8 }]} bg="background">
            <Text variant="body-12-regular">Closed</Text>
          </Box>
        )}
        {percentageIncrease !== '' && (
          <Box style={[styles.badge, { bottom: 8, right: 8 }]} bg={isPositive ? 'green' : 'red'}>
            <Text variant="body-12-regular" color="white">
              {isPositive ? '+' : ''}
              {percentageIncrease}%
            </Text>
          </Box>
        )}
      </Box>
      <Text color="soft-tect" numberOfLines={1}>
        {plan.name}
      </Text>
      <Text variant="header-h3-18-reg">{renderBalance(isVisible, plan.currentBalance)}</Text>
      {plan.isClosed && plan.matureAt && (
        <Text variant="body-12-regular" color="soft-tect" mt={4}>
          Closed on {dayjs(plan.matureAt).format('D MMMM YYYY')}
        </Text>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: { width: '47%' },
  badge: {
    position: 'absolute',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: radii.m,
  },
})
