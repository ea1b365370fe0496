import dayjs from 'dayjs'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import type { UserPlan } from '@/api/types/plans'
import { Box, Text, Touchable } from '@/components/primitives'
import { Header, P } from '@/components/typography'
import { RemoteImage } from '@/platform/remoteImage'
import { calculatePlanPercentageInc } from '@/services/format-amount'
import { defaultPlanImages, planTag } from '@/services/vocabulary/plan-kinds'

const GAINS_PERIODS: Partial<Record<string, string>> = {
  'real estate plan': 'last month',
  'stocks plan': 'today',
  'fixed income plan': 'today',
}

const MIXED_KINDS = ['', 'business plan', 'school plan', 'build wealth plan', 'savings plan']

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
      </View>
      {order === 'reversed' ? (
        <>
          <P text={header} fontsize={16} fontWeight="300" />
          <Header text={body} fontsize={14} style={styles.heading} />
        </>
      ) : (
        <>
          <Header text={header} fontsize={16} style={styles.heading} />
          <P text={body} fontsize={14} fontWeight="300" />
        </>
      )}
      {hasTag && (
        <View style={[styles.tag, { backgroundColor: tag?.tagBackground }]}>
          <P text={tag?.tag} fontsize={13} style={{ color: tag?.tagColor }} />
        </View>
      )}
      {isClosed && matureAt && (
        <P
          text={`Closed on ${dayjs(matureAt).format('D MMMM YYYY')}`}
          fontsize={13}
          fontWeight="300"
        />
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
  picture: { height: 101, marginBottom: 6, borderRadius: 8, overflow: 'hidden' },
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
  heading: { marginBottom: 1.3 },
  tag: {
    width: 100,
    alignItems: 'center',
    marginTop: 10,
    marginBottom: 20,
    paddingVertical: 2,
    borderRadius: 8,
  },
})
