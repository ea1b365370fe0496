import { chooseFile } from '@/platform/chooseFile.web'
import { logCalls } from '@/platform/deviceLog.web'

import type { documentPicker as native } from './documentPicker'

export const documentPicker: typeof native = logCalls('documentPicker', {
  pickPdf: async () => {
    const file = await chooseFile({ accept: 'application/pdf' })
    if (!file) throw new Error('No document was picked')
    return { uri: URL.createObjectURL(file), name: file.name, type: file.type, size: file.size }
  },
})
