import { useEffect, useState } from 'react'

import type { useIsAutofilled as native } from './useIsAutofilled'

/**
 * Before the first tap a page learns of saved passwords only by the start of an animation. The
 * browser's blue ground cannot be changed, but hidden behind the letters.
 */
const STYLES = `
@keyframes autofilled {}
@keyframes typed {}
input { animation: typed 1ms }
input:autofill { animation: autofilled 1ms; background-clip: text }`

export const useIsAutofilled: typeof native = (input) => {
  const [isAutofilled, setIsAutofilled] = useState(false)

  useEffect(() => {
    const element = input.current as unknown as HTMLInputElement | null
    if (typeof document === 'undefined' || !element) return

    if (!document.getElementById('autofill')) {
      const styles = document.createElement('style')
      styles.id = 'autofill'
      styles.textContent = STYLES
      document.head.append(styles)
    }
    const handleStart = () => setIsAutofilled(element.matches(':autofill'))
    element.addEventListener('animationstart', handleStart)
    return () => element.removeEventListener('animationstart', handleStart)
  }, [input])

  return isAutofilled
}
