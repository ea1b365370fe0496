import { chooseFile } from '@/platform/chooseFile.web'
import { logCalls } from '@/platform/deviceLog.web'

import type { mediaPicker as native } from './mediaPicker'

export const mediaPicker: typeof native = logCalls('mediaPicker', {
  openLibrary: ({ includeBase64 }) => pickPhoto(includeBase64),
  openCamera: ({ includeBase64, cameraType }) =>
    pickPhoto(includeBase64, cameraType === 'front' ? 'user' : 'environment'),
})

async function pickPhoto(includeBase64 = false, capture?: string) {
  const file = await chooseFile({ accept: 'image/*', capture })
  if (!file) return { cancelled: true } as const

  const photo = { uri: URL.createObjectURL(file), fileName: file.name, type: file.type }
  return { assets: [{ ...photo, base64: includeBase64 ? await readBase64(file) : undefined }] }
}

async function readBase64(file: File) {
  const bytes = new Uint8Array(await file.arrayBuffer())
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
}
