import { type ReactNode, useDeferredValue } from 'react'

/** What takes long to draw: the page shows at once, and this follows without holding up a press. */
export const Later = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children
