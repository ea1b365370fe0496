import { StyleSheet } from 'react-native'

import { useHiddenAmount } from '@/api/app-hooks/useHiddenAmount'
import type { UserPlan } from '@/api/types/plans'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'

import { TilePicture } from './TilePicture'
import { usePlanPicture } from './usePlanPicture'

type Props = {
  plan: UserPlan
  onNavigate: () => void
  width?: number
  height?: number
}

export function PlanCard({
  plan,
  onNavigate,
  width = getComputedWidth(188),
  height = getComputedHeight(243),
}: Props) {
  const picture = usePlanPicture(plan)
  const balance = String(useHiddenAmount(plan.currentBalance))
  const title = plan.name || plan.planType
  const isHighRisk = plan.planType.toLowerCase() === 'stocks plan'
  const hasOwnPicture = Boolean(plan.pictureUrl)
  const color = hasOwnPicture ? 'offWhiteWhite' : 'neutral-dark-mode'

  return (
    <Touchable
      aria-label={`${title} ${balance}${isHighRisk ? ', high risk' : ''}`}
      onPress={onNavigate}
      style={[styles.tile, { width, height }]}
    >
      <TilePicture source={picture} texts={hasOwnPicture ? 'light' : 'dark'} />
      <Box flexDirection="row" justifyContent="space-between" style={styles.foot}>
        <Box flex={1}>
          <Text variant="body-reg-18-large-text" fontSize={15} color={color} numberOfLines={1}>
            {title}
          </Text>
          <Text
            variant="header-h3-18-reg"
            // Large amounts fit a small phone's tile too.
            fontSize={10 * balance.length > width - 52 ? 14 : 18}
            color={color}
            numberOfLines={1}
          >
            {balance}
          </Text>
          {isHighRisk && (
            <Text variant="body-reg-18-large-text" fontSize={15} color={color}>
              High risk
            </Text>
          )}
        </Box>
        <Box ml="s" mt={isHighRisk ? getComputedHeight(25) : 15}>
          <Icon name={hasOwnPicture ? 'full-right-arrow-white' : 'full-arrow-right'} size={14} />
        </Box>
      </Box>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tile: {
    marginRight: 16,
    borderRadius: 15,
    boxShadow: '10px 10px 15px rgba(43, 57, 75, 0.09)',
  },
  foot: { position: 'absolute', left: 15, right: 15, bottom: 15 },
})
