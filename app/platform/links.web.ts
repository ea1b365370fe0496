import { logCalls } from '@/platform/deviceLog.web'
import { pageEvents } from '@/platform/pageEvents.web'

import type { links as native } from './links'

const TARGETS: Partial<Record<string, string>> = {
  'http:': '_blank',
  'https:': '_blank',
  'mailto:': '_self',
  'tel:': '_self',
}

// Read at once: the navigation soon writes an address of its own.
const page = globalThis.location
const path = page ? page.pathname.slice(1) + page.search : ''

export const links: typeof native = logCalls('links', {
  onUrl: (listener) => pageEvents.on('app-link', listener),
  // The page counts as the app, wherever it is served from.
  initialUrl: async () => (path ? `kovafund://${path}` : null),
  open: async (url) => {
    const target = TARGETS[new URL(url).protocol]
    // Some, as "javascript:", would run in the page.
    if (!target) throw new Error('The browser does not open this kind of link')
    // Unit tests have no window to open.
    window.open?.(url, target, 'noopener')
  },
})
