import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls back after each time that `visible` turns false. */
export function useOnClosed(visible: boolean, onClosed?: () => void) {
  const wasVisible = useRef(false)
  const report = useEffectEvent(() => onClosed?.())

  useEffect(() => {
    if (wasVisible.current && !visible) report()
    wasVisible.current = visible
  }, [visible])
}
