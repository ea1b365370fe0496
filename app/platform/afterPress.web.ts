import { useEffect, useState } from 'react'

import type { useAfterPress as native } from './afterPress'

// Unit tests have no page.
const isPressing = () =>
  typeof document !== 'undefined' && document.documentElement.matches(':active')

export const useAfterPress: typeof native = () => {
  const [isOver, setIsOver] = useState(() => !isPressing())

  useEffect(() => {
    if (isOver) return
    const timer = setInterval(() => setIsOver(!isPressing()), 50)
    return () => clearInterval(timer)
  }, [isOver])

  return isOver
}
