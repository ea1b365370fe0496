import { Children, type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { cubicBezier } from 'react-native-reanimated'

import { Icon } from '@/components/icons'
import { Loaded } from '@/components/page/Loaded'
import { Box, Text, Touchable } from '@/components/primitives'
import { getComputedWidth } from '@/components/theme'
import { colors, motion, spacing } from '@/components/theme/tokens'

import { fontScale, TILE } from './CatalogueTile'

type Props = {
  title: string
  subTitle: string
  isComingSoon?: boolean
  /** Open when first shown. */
  open?: boolean
  /** Where the tiles come from. */
  query?: Parameters<typeof Loaded>[0]['queries'][number]
  children: ReactNode
}

const PER_ROW = 3
/** Of the text above the tiles. Enlarged, its lines are higher, and there are more of them. */
const HEAD = 12 + 48 * fontScale ** 2

/** A section of the catalogue: a header that opens and closes a grid of tiles. */
export function PlansAccordion({
  title,
  subTitle,
  isComingSoon = false,
  open = false,
  query,
  children,
}: Props) {
  const [isOpen, setIsOpen] = useState(open)
  const count = Children.count(children)
  const rows = Math.max(1, Math.ceil(count / PER_ROW))
  // The button for another try is taller than a tile.
  const extra = query?.isLoadingError ? spacing.m : 0
  const height = TILE.height * rows + spacing.m * (rows - 1) + HEAD + extra

  return (
    <Animated.View
      style={{ backgroundColor: isOpen ? colors.offWhite0003 : colors.white, ...transition }}
    >
      <Touchable aria-expanded={isOpen} style={styles.header} onPress={() => setIsOpen(!isOpen)}>
        <Text variant="num-reg-15" fontWeight="500">
          {title}
        </Text>
        {isComingSoon && (
          <Box px="s" py={3} borderRadius="s" bg="teal004">
            <Text variant="label-10" color="teal002">
              COMING SOON
            </Text>
          </Box>
        )}
        <Animated.View
          style={[styles.arrow, { transform: [{ rotate: isOpen ? '90deg' : '0deg' }] }, transition]}
        >
          <Icon name="arrow-right" size={14} />
        </Animated.View>
      </Touchable>
      <Animated.View
        // What is closed is out of reach, for the keyboard too.
        aria-hidden={!isOpen}
        style={[
          styles.content,
          { height: isOpen ? height : 0, visibility: isOpen ? 'visible' : 'hidden' } as object,
          transition,
        ]}
      >
        <Text fontStyle="italic" fontSize={13} color="soft-tect" mx="m" mb={12}>
          {subTitle}
        </Text>
        <Loaded queries={query ? [query] : []} failure="We couldn't fetch these plans">
          <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" mx="m">
            {children}
            {/* Keeps a last row of two on the left. */}
            {count % PER_ROW === 2 && <Box width={getComputedWidth(100)} />}
          </Box>
        </Loaded>
      </Animated.View>
    </Animated.View>
  )
}

const transition = {
  transitionProperty: ['height', 'transform', 'backgroundColor', 'visibility'],
  transitionDuration: 400,
  transitionTimingFunction: cubicBezier(...motion.ease),
} as object

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  arrow: { marginLeft: 'auto' },
  content: { overflow: 'hidden' },
})
