import { showClosedPage } from '@/platform/closedPage'

import type { appControl as native } from './appControl'

export const appControl: typeof native = {
  onScriptError: (listener) => {
    const handleError = ({ error }: ErrorEvent) => listener(error, true)
    const handleRejection = ({ reason }: PromiseRejectionEvent) => listener(reason, false)
    // Unit tests have no page.
    globalThis.addEventListener?.('error', handleError)
    globalThis.addEventListener?.('unhandledrejection', handleRejection)
    return () => {
      globalThis.removeEventListener?.('error', handleError)
      globalThis.removeEventListener?.('unhandledrejection', handleRejection)
    }
  },
  onNativeCrash: () => () => {},
  restart: () => location.reload(),
  exit: showClosedPage,
}
