import { Gesture } from 'react-native-gesture-handler'
import {
  Extrapolation,
  interpolate,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'

import type { drawSpline } from './spline'

type Options = {
  curve: ReturnType<typeof drawSpline>
  /** Where the points stand that the curve is drawn from. */
  positions: number[]
  width: number
}

/** Runs along a curve under the finger, all on the UI thread. `index` is that of the nearest point. */
export function useChartCursor({ curve: { xs, ys }, positions, width }: Options) {
  const x = useSharedValue(0)
  const isActive = useSharedValue(false)

  const y = useDerivedValue(() =>
    xs.length > 1 ? interpolate(x.get(), xs, ys, Extrapolation.CLAMP) : (ys[0] ?? 0),
  )
  const index = useDerivedValue(() => {
    let nearest = 0
    positions.forEach((position, at) => {
      const former = positions[nearest] ?? 0
      if (Math.abs(position - x.get()) < Math.abs(former - x.get())) nearest = at
    })
    return nearest
  })

  const gesture = Gesture.Pan()
    // The page still scrolls when the finger goes up or down, in browsers by `touchAction`.
    .activeOffsetX([-3, 3])
    .failOffsetY([-12, 12])
    .onStart(() => isActive.set(true))
    .onUpdate((event) => {
      if (event.x > 0 && event.x < width) x.set(event.x)
    })
    .onFinalize(() => isActive.set(false))

  return { x, y, index, isActive, gesture }
}
