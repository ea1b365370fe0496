import dayjs from 'dayjs'
import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated'
import Svg, { Defs, Line, LinearGradient, Path, Stop, Text as Label } from 'react-native-svg'

import { drawSpline, type Point } from '@/components/chart/spline'
import { useChartCursor } from '@/components/chart/useChartCursor'
import { round } from '@/components/money-format/round'
import { screenWidth } from '@/components/theme'
import { colors, faces } from '@/components/theme/tokens'
import { formatInput } from '@/services/format-amount'

import { GraphHeader } from './GraphHeader'

const WIDTH = screenWidth - 40
const HEIGHT = 0.75 * screenWidth
/** Below the lowest line. */
const LABEL_ROOM = 24

type GraphPoint = { date: number; balance: number; returns: number }

type Props = { points: GraphPoint[] }

export function Graph({ points }: Props) {
  // New for each graph: in a browser, a hidden page's copy would leave this one blank.
  const fill = useId()
  const balances = points.map(({ balance }) => balance)
  const [min, max] = [Math.min(...balances), Math.max(...balances)]
  const step = (max - min) / 3
  const places = toPlaces(points, min, max)
  const curve = drawSpline(places)
  const { x, y, index, isActive, gesture } = useChartCursor({
    curve,
    positions: places.slice(0, points.length).map((place) => place.x),
    width: WIDTH,
  })

  const cursor = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() - 10 },
      { translateY: y.get() - 10 },
      { scale: withSpring(isActive.get() ? 1.2 : 1) },
    ],
  }))

  return (
    <>
      <GraphHeader
        index={index}
        dates={points.map(({ date }) => dayjs(date).format('MMM DD YYYY'))}
        balances={points.map(({ balance }) => toText(balance))}
        investments={points.map(({ balance, returns }) => toText(balance - returns))}
        returns={points.map(({ returns }) => toText(returns))}
      />
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <Animated.View style={styles.plot}>
          <Svg width={WIDTH} height={HEIGHT + LABEL_ROOM}>
            <Defs>
              <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0.1" stopColor={CURVE} stopOpacity={0.5} />
                <Stop offset="1" stopColor={colors.teal001} stopOpacity={0.5} />
              </LinearGradient>
            </Defs>
            <Path d={`${curve.path}L${WIDTH} ${HEIGHT}L0 ${HEIGHT}Z`} fill={`url(#${fill})`} />
            <Path d={curve.path} fill="none" stroke={CURVE} strokeWidth={4} />
            {[max, min + 2 * step, min + step, min].map((value, line) => {
              const top = (line / 3) * HEIGHT
              return [
                <Line
                  key={`line-${top}`}
                  x2={WIDTH}
                  y1={top}
                  y2={top}
                  stroke="#fff"
                  strokeWidth={0.5}
                />,
                <Label key={`label-${top}`} x={10} y={top + 15} fill="#fff" {...LABEL}>
                  {`$${formatInput(line < 3 ? value.toFixed(2) : String(round(value)))}`}
                </Label>,
              ]
            })}
          </Svg>
          <Animated.View style={[styles.cursor, cursor]} />
        </Animated.View>
      </GestureDetector>
    </>
  )
}

/** Where the points stand in the plot. */
function toPlaces(points: GraphPoint[], min: number, max: number): [Point, ...Point[]] {
  const start = points[0]?.date ?? 0
  const duration = (points.at(-1)?.date ?? 0) - start
  const places = points.map(({ date, balance }) => ({
    x: duration ? ((date - start) / duration) * WIDTH : 0,
    // Balances that are all the same stand in the middle.
    y: max > min ? ((max - balance) / (max - min)) * HEIGHT : HEIGHT / 2,
  }))
  const [first = { x: 0, y: HEIGHT / 2 }, ...others] = places
  // A single moment is drawn as a level line.
  return duration ? [first, ...others] : [first, ...others, { x: WIDTH, y: places.at(-1)?.y ?? 0 }]
}

const toText = (dollars: number) => `$${round(dollars)}`

const CURVE = '#22D8E2'
const LABEL = { fontSize: 12, fontFamily: faces.display[400] }

const styles = StyleSheet.create({
  plot: { width: WIDTH, height: HEIGHT + LABEL_ROOM, alignSelf: 'center' },
  cursor: {
    position: 'absolute',
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 4,
    borderColor: colors.white,
    backgroundColor: colors.teal001,
  },
})
