import { useEffect, useState } from 'react'

/** Counts the seconds down from `seconds` to 0 after each `reset`. */
export function useCountDown(seconds: number) {
  const [countDown, setCountDown] = useState(0)

  useEffect(() => {
    if (countDown === 0) return
    const timer = setTimeout(() => setCountDown(countDown - 1), 1000)
    return () => clearTimeout(timer)
  }, [countDown])

  return { countDown, reset: () => setCountDown(seconds), isRunning: countDown > 0 }
}
