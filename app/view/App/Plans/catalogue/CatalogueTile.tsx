import { PixelRatio, Pressable, StyleSheet } from 'react-native'

import { Box, Circle, Text } from '@/components/primitives'
import { getComputedWidth } from '@/components/theme'
import { colors, spacing } from '@/components/theme/tokens'
import { RemoteImage } from '@/platform/remoteImage'

type Props = {
  name: string
  picture: string | number
  badge?: { text: string; color: string }
  /** Without it the tile is dimmed. */
  onPress?: () => void
}

/** Letters that the user has enlarged need more room. */
export const fontScale = Math.max(PixelRatio.getFontScale(), 1)

export const TILE = { width: getComputedWidth(100), height: 134 * fontScale }

/** A kind of plan to begin with. */
export const CatalogueTile = ({ name, picture, badge, onPress }: Props) => (
  <Pressable
    role="button"
    disabled={!onPress}
    style={[styles.tile, !onPress && styles.dimmed]}
    onPress={onPress}
  >
    <Box flex={1} alignItems="center" justifyContent="center" gap="s" px={4}>
      <Circle size={40} overflow="hidden" bg={{ custom: 'rgba(229, 233, 234, 1)' }}>
        <RemoteImage
          source={typeof picture === 'string' ? { uri: picture } : picture}
          style={{ width: 40, height: 40 }}
        />
      </Circle>
      <Text variant="body-13-regular" textAlign="center" numberOfLines={3}>
        {name}
      </Text>
    </Box>
    {badge && (
      <Box py={5} borderRadius={4} bg={{ custom: badge.color }}>
        <Text variant="body-13-regular" textAlign="center" containsEmoji>
          {badge.text}
        </Text>
      </Box>
    )}
  </Pressable>
)

const styles = StyleSheet.create({
  tile: {
    ...TILE,
    marginBottom: spacing.m,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  dimmed: { opacity: 0.5 },
})
