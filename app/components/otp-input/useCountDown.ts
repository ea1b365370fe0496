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
