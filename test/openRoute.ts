import type { Page } from 'playwright-core'

/** Stands for a function among the parameters of a route. In the browser it does nothing. */
const FUNCTION = 'ƒ'

/** Goes straight to a screen of the signed-in app, also to one that no button leads to yet. */
export const openRoute = (
  page: Page,
  ...[name, params]: readonly [name: string, params?: object]
) =>
  page.evaluate(
    ([route, text, functionSign]) => {
      type Node = { memoizedProps?: { value?: Container }; child?: Node; sibling?: Node }
      type Container = { navigate?: (...target: unknown[]) => void; getRootState?: unknown }

      const root = document.getElementById('root') as unknown as Record<string, Node>
      const key = Object.keys(root).find((name) => name.startsWith('__reactContainer'))
      const nodes = [root[key ?? '']]
      while (nodes.length > 0) {
        const node = nodes.pop()
        const container = node?.memoizedProps?.value
        if (container?.getRootState && container.navigate) {
          container.navigate(
            route,
            JSON.parse(text, (_, value) => (value === functionSign ? () => {} : value)),
          )
          return
        }
        if (node?.sibling) nodes.push(node.sibling)
        if (node?.child) nodes.push(node.child)
      }
      throw new Error('The app has no navigation yet')
    },
    [name, JSON.stringify(params ?? null, writeFunction), FUNCTION] as const,
  )

const writeFunction = (_: string, value: unknown) =>
  typeof value === 'function' ? FUNCTION : value
