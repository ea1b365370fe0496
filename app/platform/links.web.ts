import { logCalls } from '@/platform/deviceLog.web'
import { pageEvents } from '@/platform/pageEvents.web'

import type { links as native } from './links'

const TARGETS: Partial<Record<string, string>> = {
  'http:': '_blank',
  'https:': '_blank',
  'mailto:': '_self',
  'tel:': '_self',
}

export const links: typeof native = logCalls('links', {
  onUrl: (listener) => pageEvents.on('app-link', listener),
  initialUrl: async () => {
    // Unit tests have no page.
    if (typeof document === 'undefined') return null
    // The location is no help: by now the navigation has written an address of its own there.
    const [opening] = performance.getEntriesByType('navigation')
    const { pathname, search } = new URL(opening?.name ?? location.href)
    // The page counts as the app, wherever it is served from.
    const path = pathname.slice(1) + search
    return path ? `kovafund://${path}` : null
  },
  open: async (url) => {
    const target = TARGETS[new URL(url).protocol]
    // Some, as "javascript:", would run in the page.
    if (!target) throw new Error('The browser does not open this kind of link')
    // Unit tests have no window to open.
    window.open?.(url, target, 'noopener')
  },
})
