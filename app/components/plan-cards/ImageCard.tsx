import dayjs from 'dayjs'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import type { UserPlan } from '@/api/types/plans'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { RemoteImage } from '@/platform/remoteImage'
import { calculatePlanPercentageInc } from '@/services/format-amount'
import {
  defaultPlanImages,
  GAINS_PERIODS,
  MIXED_KINDS,
  planTag,
} from '@/services/vocabulary/plan-kinds'

type PlanFields = 'pictureUrl' | 'planType' | 'type' | 'returns' | 'isClosed' | 'matureAt'

type Props = Partial<Pick<UserPlan, PlanFields>> & {
  header: string
  body: string
  /** "reversed" makes the second text the heading. */
  order?: 'reversed'
  hasTag?: boolean
  showGains?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ViewStyle>
}

/** A plan under its picture. */
export function ImageCard({
  pictureUrl,
  planType = '',
  type,
  returns = [],
  isClosed = false,
  matureAt,
  header,
  body,
  order,
  hasTag = false,
  showGains = false,
  onPress,
  style,
  imageStyle,
}: Props) {
  const kind = planType.toLowerCase()
  const isGift = type === 'gift'
  const tag = planTag[isClosed ? 'closed' : MIXED_KINDS.includes(kind) ? 'mixed' : kind]

  const ownPicture = isGift
    ? require('@/assets/images/gift-plan.jpg')
    : require('@/assets/future/images/default-plan.jpg')

  return (
    <Touchable style={[styles.card, style]} onPress={onPress}>
      <View style={[styles.picture, imageStyle]}>
        <RemoteImage
          source={pictureUrl ? { uri: pictureUrl } : (defaultPlanImages[kind] ?? ownPicture)}
          style={StyleSheet.absoluteFill}
        />
        <View style={[StyleSheet.absoluteFill, styles.tint]} />
        {showGains && returns.length > 1 && <Gains returns={returns} kind={kind} />}
        {isGift && (
          <RemoteImage source={require('@/assets/images/gift.png')} style={styles.giftMark} />
        )}
        {hasTag && (
          <View style={[styles.tag, isGift && { left: 38 }]}>
            <Text
              variant="body-13-regular"
              px="s"
              py={2}
              style={{ color: tag?.tagColor, backgroundColor: tag?.tagBackground }}
            >
              {tag?.tag}
            </Text>
          </View>
        )}
      </View>
      {order === 'reversed' ? (
        <>
          <Text color="soft-tect" numberOfLines={1}>
            {header}
          </Text>
          <Text variant="header-h3-18-reg">{body}</Text>
        </>
      ) : (
        <>
          <Text variant="header-h3-18-reg" numberOfLines={1}>
            {header}
          </Text>
          <Text color="soft-tect">{body}</Text>
        </>
      )}
      {isClosed && matureAt && (
        <Text variant="body-12-regular" color="soft-tect" mt={4}>
          {`Closed on ${dayjs(matureAt).format('D MMMM YYYY')}`}
        </Text>
      )}
    </Touchable>
  )
}

function Gains({ returns, kind }: { returns: UserPlan['returns']; kind: string }) {
  const { percentageIncrease, isPositive } = calculatePlanPercentageInc(returns)

  return (
    <Box bg={isPositive ? 'green' : 'red'} style={styles.gains}>
      <Text variant="body-12-regular" color="white">
        {`${isPositive ? '+' : ''}${percentageIncrease}% ${GAINS_PERIODS[kind] ?? ''}`}
      </Text>
    </Box>
  )
}

const styles = StyleSheet.create({
  card: { width: 175, marginTop: 19, marginRight: 8 },
  picture: { height: 101, marginBottom: 12, borderRadius: 8, overflow: 'hidden' },
  tint: { backgroundColor: 'rgba(1, 34, 36, 0.2)' },
  giftMark: { position: 'absolute', top: 5, left: 5, width: 25, height: 25 },
  gains: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 8,
  },
  // White below the tags' own tints.
  tag: {
    position: 'absolute',
    top: 8,
    left: 8,
    borderRadius: 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
})
