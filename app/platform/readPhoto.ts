import { shrinkPhoto } from '@/platform/shrinkPhoto'

import type { PickerOptions } from './mediaPicker'

type Original = { uri: string; fileName?: string | null; mimeType?: string }

/** What the user has picked, in the size and the formats that servers take. */
export async function readPhoto({ uri, fileName, mimeType }: Original, options: PickerOptions) {
  const format = mimeType === 'image/png' ? 'png' : 'jpeg'
  const photo = await shrinkPhoto(uri, options, { format, base64: options.includeBase64 })
  const name = fileName?.replace(/\.\w+$/, '') || 'photo'
  return {
    uri: photo.uri,
    fileName: `${name}.${format === 'png' ? 'png' : 'jpg'}`,
    type: `image/${format}`,
    base64: photo.base64,
  }
}
