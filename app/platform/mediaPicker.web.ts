import { chooseFile } from '@/platform/chooseFile.web'
import { logCalls } from '@/platform/deviceLog.web'
import { readPhoto } from '@/platform/readPhoto'

import type { mediaPicker as native, PickerOptions } from './mediaPicker'

export const mediaPicker: typeof native = logCalls('mediaPicker', {
  openLibrary: (options) => pickPhoto(options),
  openCamera: (options) =>
    pickPhoto(options, options.cameraType === 'front' ? 'user' : 'environment'),
})

async function pickPhoto(options: PickerOptions, capture?: string) {
  const file = await chooseFile({ accept: 'image/*', capture })
  if (!file) return { cancelled: true } as const

  const original = { uri: URL.createObjectURL(file), fileName: file.name, mimeType: file.type }
  try {
    return { assets: [await readPhoto(original, options)] }
  } catch {
    return { errorCode: 'others' } as const
  }
}
