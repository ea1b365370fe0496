import type { clipboard as native } from './clipboard'

/** Stands in for the clipboard in unit tests and on pages that came without encryption. */
let copied = ''

export const clipboard: typeof native = {
  set: async (text) => {
    copied = text
    try {
      await navigator.clipboard?.writeText(text)
      return true
    } catch {
      return false
    }
  },
  // The user may refuse to let the page read it.
  get: async () => (navigator.clipboard ? navigator.clipboard.readText().catch(() => '') : copied),
}
