import type { GestureResponderEvent } from 'react-native'

const MILLISECONDS = 400
const DISTANCE = 40

let last = { time: 0, x: 0, y: 0 }

/**
 * Whether a press only ends a double tap. A page that the first tap has opened would take it for
 * an answer to a question that nobody has read yet.
 */
export function isSecondTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
  const previous = last
  last = { time: Date.now(), x, y }
  return (
    last.time - previous.time < MILLISECONDS &&
    Math.hypot(x - previous.x, y - previous.y) < DISTANCE
  )
}
