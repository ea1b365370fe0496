import type { device as native } from './device'

export const device: typeof native = {
  bundleId: 'browser',
  brand: async () => 'browser',
  modelId: 'browser',
  osName: 'web',
  osVersion: '1',
  hasNotch: false,
}
