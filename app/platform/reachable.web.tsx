import type { Reachable as Native } from './reachable'

/**
 * The browser neither draws a hidden page nor lets keyboard and screen reader into it. Unlike one
 * that is taken out of the layout, it keeps its place and is soon back.
 */
export const Reachable: typeof Native = ({ when, children }) => (
  <div style={{ ...fill, contentVisibility: when ? 'visible' : 'hidden' }}>{children}</div>
)

const fill = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const
