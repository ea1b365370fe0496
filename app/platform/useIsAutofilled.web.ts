import { useEffect, useState } from 'react'

import type { useIsAutofilled as native } from './useIsAutofilled'

/** Empty animations, the only thing by which a page learns of saved passwords before the first tap. */
const STYLES = `
@keyframes autofilled {}
@keyframes typed {}
input { animation: typed 1ms }
input:autofill { animation: autofilled 1ms }`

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
