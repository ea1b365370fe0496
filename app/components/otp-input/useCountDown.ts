import { useEffect, useState } from 'react'

/** Counts the seconds down from `seconds` to 0 after each `reset`, and how often that was. */
export function useCountDown(seconds: number) {
  const [countDown, setCountDown] = useState(0)
  const [resets, setResets] = useState(0)

  useEffect(() => {
    if (countDown === 0) return
    const timer = setTimeout(() => setCountDown(countDown - 1), 1000)
    return () => clearTimeout(timer)
  }, [countDown])

  const reset = () => {
    setCountDown(seconds)
    setResets((count) => count + 1)
  }

  return { countDown, resets, reset, isRunning: countDown > 0 }
}

/** For codes by e-mail: reads 59 to 0, and ends a second after the minute that the server asks for. */
export function useMinuteCountDown() {
  const { countDown, ...count } = useCountDown(61)
  return { ...count, countDown: Math.min(countDown - 1, 59) }
}
