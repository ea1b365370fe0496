import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { UserPlan } from '@/api/types/plans'
import { Glyph, type GlyphName } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { Gradient } from '@/platform/gradient'
import { RemoteImage } from '@/platform/remoteImage'
import { usePlanPicture } from '@/view/App/Plans/plan-tiles/usePlanPicture'

type Props = {
  /** Missing until it is loaded. */
  plan?: UserPlan
  planType?: string
  onBack: () => void
  onOptions?: () => void
}

/** The plan's picture with its name, from behind the status bar. */
export function PlanHeader({ plan, planType, onBack, onOptions }: Props) {
  const insets = useSafeAreaInsets()
  const picture = usePlanPicture(plan)

  return (
    <Box
      height={120 + insets.top}
      pt={insets.top}
      flexDirection="row"
      alignItems="center"
      gap={12}
      px="m"
    >
      <Box style={styles.window}>
        {picture && <RemoteImage source={picture} style={styles.picture} />}
      </Box>
      <Gradient
        colors={['rgba(1, 34, 36, 0.72)', 'rgba(1, 34, 36, 0.5)']}
        style={StyleSheet.absoluteFill}
      />
      <RoundButton label="Back" glyph="md-arrow-back" onPress={onBack} />
      <Box flex={1} alignItems="center">
        <Text role="heading" variant="header-h2-20-bold" color="white" numberOfLines={1}>
          {plan?.type === 'savings' ? `${plan.name} Challenge` : plan?.name}
        </Text>
        {planType && (
          <Text variant="body-13-regular" color="white" numberOfLines={1}>
            {planType}
          </Text>
        )}
      </Box>
      {onOptions ? (
        <RoundButton label="Other Options" glyph="dots-three-vertical" onPress={onOptions} />
      ) : (
        // Keeps the name in the middle.
        <Box width={44} />
      )}
    </Box>
  )
}

type ButtonProps = { label: string; glyph: GlyphName; onPress: () => void }

const RoundButton = ({ label, glyph, onPress }: ButtonProps) => (
  <Touchable aria-label={label} style={styles.button} onPress={onPress}>
    <Glyph name={glyph} size={20} color="white" />
  </Touchable>
)

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // As high as it is wide, so that only its sky shows: a quiet ground for the name.
  picture: { width: '100%', aspectRatio: 1 },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(1, 34, 36, 0.5)',
  },
})
