export type Point = { x: number; y: number }

/** Enough between two points for the cursor to stay on the curve. */
const SAMPLES = 6

/**
 * A smooth curve from the first to the last point, close to those between: a uniform cubic B-spline.
 * `xs` and `ys` are places on it, from left to right.
 */
export function drawSpline(points: [Point, ...Point[]]) {
  const at = (index: number) => points[Math.min(Math.max(index, 0), points.length - 1)] ?? points[0]
  const [start] = points
  const xs = [start.x]
  const ys = [start.y]
  let path = `M${write(start)}`
  let from = start

  for (let index = 0; index <= points.length; index += 1) {
    const [a, b, c] = [at(index - 1), at(index), at(index + 1)]
    const first = mix([a, 2 / 3], [b, 1 / 3])
    const second = mix([a, 1 / 3], [b, 2 / 3])
    const end = mix([a, 1 / 6], [b, 4 / 6], [c, 1 / 6])
    path += `C${write(first)} ${write(second)} ${write(end)}`

    for (let step = 1; step <= SAMPLES; step += 1) {
      const t = step / SAMPLES
      const rest = 1 - t
      const sample = mix(
        [from, rest ** 3],
        [first, 3 * rest ** 2 * t],
        [second, 3 * rest * t ** 2],
        [end, t ** 3],
      )
      // Points at one place would leave the cursor without a height there.
      if (sample.x - (xs.at(-1) ?? 0) < 0.01) continue
      xs.push(sample.x)
      ys.push(sample.y)
    }
    from = end
  }
  return { path, xs, ys }
}

const write = ({ x, y }: Point) => `${x.toFixed(2)} ${y.toFixed(2)}`

const mix = (...parts: [point: Point, share: number][]): Point => ({
  x: parts.reduce((sum, [{ x }, share]) => sum + share * x, 0),
  y: parts.reduce((sum, [{ y }, share]) => sum + share * y, 0),
})
