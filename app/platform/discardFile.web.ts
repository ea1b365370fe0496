import type { discardFile as native } from './discardFile'

export const discardFile: typeof native = (uri) => URL.revokeObjectURL(uri)
