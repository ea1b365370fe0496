import { useEffect, useState } from 'react'

import type { FocusReturn as Native } from './focusReturn'

/** Gives the focus back to what opened the dialog. React Native looks for that too late. */
export const FocusReturn: typeof Native = () => {
  const [opener] = useState(() => (typeof document === 'undefined' ? null : document.activeElement))

  useEffect(() => () => (opener as HTMLElement | null)?.focus(), [opener])
  return null
}
