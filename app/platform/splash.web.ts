import type { splash as native } from './splash'

export const splash: typeof native = { keep: () => {}, hide: () => {} }
