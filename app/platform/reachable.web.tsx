import type { Reachable as Native } from './reachable'

/** Keeps keyboard and screen reader out of a hidden page. */
export const Reachable: typeof Native = ({ when, children }) => (
  <div inert={!when} style={{ display: 'contents' }}>
    {children}
  </div>
)
