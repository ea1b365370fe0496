import dayjs from 'dayjs'
import { type ComponentProps, useId } from 'react'
import { StyleSheet } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import Svg, { Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg'

import { LiveText, useAmountWidth } from '@/components/chart/LiveText'
import { drawSpline, type Point } from '@/components/chart/spline'
import { useChartCursor } from '@/components/chart/useChartCursor'
import { Box, Text } from '@/components/primitives'
import { colors, radii, textVariants } from '@/components/theme/tokens'

import { type ChartPoint, toAxisLabel } from './series'

/** Between two lines of the grid. */
const INTERVAL_SPACE = 50
const HEIGHT = 4 * INTERVAL_SPACE
const LINES = [0, 1, 2, 3, 4]
/** Left free for the labels. */
const AXIS_WIDTH = 40
const LABEL_HEIGHT = 12
/** At least, for the date. */
const TOOLTIP_WIDTH = 136

type Props = { series: ChartPoint[]; width: number }

export function BalanceChart({ series, width }: Props) {
  const values = series.map(({ value }) => value)
  // Room above and below the curve.
  const top = Math.max(...values) + 10
  const step = (top - (Math.min(...values) - 10)) / 4

  return (
    <Box width={width} height={HEIGHT} my={12}>
      <Svg width={width} height={HEIGHT} style={styles.grid}>
        {LINES.map((line) => (
          <Line
            key={line}
            x1={AXIS_WIDTH}
            x2={width}
            y1={line * INTERVAL_SPACE}
            y2={line * INTERVAL_SPACE}
            stroke={colors.teal002}
            strokeOpacity={0.3}
            strokeDasharray={[5, 5]}
          />
        ))}
      </Svg>
      {series.length > 0 && (
        <>
          {LINES.map((line) => (
            <Text
              key={line}
              position="absolute"
              top={line * INTERVAL_SPACE - LABEL_HEIGHT / 2}
              fontSize={10}
              lineHeight={LABEL_HEIGHT}
              color="soft-tect"
            >
              {toAxisLabel(top - line * step)}
            </Text>
          ))}
          <Curve series={series} width={width - AXIS_WIDTH} top={top} range={4 * step} />
        </>
      )}
    </Box>
  )
}

type CurveProps = Props & { top: number; range: number }

function Curve({ series, width, top, range }: CurveProps) {
  // New for each chart: in a browser, a hidden page's copy would leave this one blank.
  const fill = useId()
  const start = series[0]?.timestamp ?? 0
  const duration = (series.at(-1)?.timestamp ?? 0) - start
  const points = series.map(({ timestamp, value }) => ({
    x: duration ? ((timestamp - start) / duration) * width : 0,
    y: ((top - value) / range) * HEIGHT,
  }))
  // Without a second moment the balance is drawn as a level line.
  const drawn = duration ? points : [...points.slice(-1), { x: width, y: points.at(-1)?.y ?? 0 }]
  const curve = drawSpline(drawn as [Point, ...Point[]])
  const { x, y, index, isActive, gesture } = useChartCursor({
    curve,
    positions: points.map((point) => point.x),
    width,
  })

  const balances = series.map(({ value }) => `$${value}`)
  const returns = series.map((point) => `$${point.returns.toFixed(2)}`)
  const balanceWidth = useAmountWidth(balances, 12)
  const returnsWidth = useAmountWidth(returns, 12)
  const tooltipWidth = Math.max(TOOLTIP_WIDTH, balanceWidth + returnsWidth + 24)

  const shown = useAnimatedStyle(() => ({ opacity: isActive.get() ? 1 : 0 }))
  const line = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }))
  const dot = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() - 7 }, { translateY: y.get() - 7 }],
  }))
  const tooltip = useAnimatedStyle(() => {
    const left = Math.min(Math.max(x.get() - tooltipWidth / 2, 0), width - tooltipWidth)
    return { transform: [{ translateX: left }, { translateY: y.get() < 80 ? y.get() + 16 : 0 }] }
  })

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View style={[styles.plot, { width }]}>
        <Svg width={width} height={HEIGHT}>
          <Defs>
            <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={colors.teal002} stopOpacity={0.2} />
              <Stop offset="1" stopColor={colors.teal002} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={`${curve.path}L${width} ${HEIGHT}L0 ${HEIGHT}Z`} fill={`url(#${fill})`} />
          <Path d={curve.path} fill="none" stroke={colors.teal002} strokeWidth={2} />
        </Svg>
        <Animated.View style={[styles.cursor, shown]}>
          <Animated.View style={[styles.line, line]} />
          <Animated.View style={[styles.dot, dot]} />
          <Animated.View style={[styles.tooltip, { width: tooltipWidth }, tooltip]}>
            <LiveText
              aria-label="Date"
              index={index}
              texts={series.map(({ timestamp }) => toDateText(timestamp))}
              style={styles.date}
            />
            <Box flexDirection="row" justifyContent="space-between" gap={8}>
              <Amount label="Balance" index={index} texts={balances} width={balanceWidth} />
              <Amount label="Returns" index={index} texts={returns} width={returnsWidth} />
            </Box>
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  )
}

type AmountProps = Pick<ComponentProps<typeof LiveText>, 'index' | 'texts'> & {
  label: string
  width: number
}

const Amount = ({ label, width, ...props }: AmountProps) => (
  <Box>
    <LiveText aria-label={label} {...props} style={[styles.amount, { width }]} />
    <Text variant="label-10" color="white">
      {label}
    </Text>
  </Box>
)

const toDateText = (timestamp: number) => {
  const month = new Date(timestamp).toLocaleDateString(undefined, { month: 'long' })
  return `${dayjs(timestamp).date()} ${month}, ${dayjs(timestamp).year()}`
}

const styles = StyleSheet.create({
  grid: { position: 'absolute' },
  plot: { position: 'absolute', right: 0, height: HEIGHT },
  cursor: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  line: { position: 'absolute', width: 1, height: HEIGHT, backgroundColor: colors.teal003 },
  dot: {
    position: 'absolute',
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.teal002,
  },
  tooltip: {
    position: 'absolute',
    padding: 8,
    gap: 4,
    borderRadius: radii.s,
    backgroundColor: colors['neutral-dark-mode'],
  },
  date: { ...textVariants['body-12-regular'], color: colors.white, width: '100%' },
  amount: { ...textVariants['number-12'], color: colors.white },
})
