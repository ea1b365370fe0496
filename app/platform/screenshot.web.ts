import type { screenshot as native } from './screenshot'

/** One transparent point, for views that the browser cannot draw. */
const NOTHING =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg=='

export const screenshot: typeof native = {
  capture: async (view, options) => {
    try {
      // Loaded late: it is large, and unit tests cannot run it.
      const { captureRef } = await import('react-native-view-shot')
      return await captureRef(view, { ...options, result: 'data-uri' })
    } catch {
      return NOTHING
    }
  },
}
