import { discardFile } from '@/platform/discardFile'

import type { shrinkPhoto as native } from './shrinkPhoto'

export const shrinkPhoto: typeof native = async (
  uri,
  { maxWidth = Infinity, maxHeight = Infinity, quality = 1 },
  { format = 'jpeg', base64 = false } = {},
) => {
  const original = await fetch(uri)
  const photo = await createImageBitmap(await original.blob())
  const scale = Math.min(1, maxWidth / photo.width, maxHeight / photo.height)
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(photo.width * scale)
  canvas.height = Math.round(photo.height * scale)
  canvas.getContext('2d')?.drawImage(photo, 0, 0, canvas.width, canvas.height)
  photo.close()

  const small = await savePicture(canvas, `image/${format}`, quality)
  discardFile(uri)
  return {
    uri: URL.createObjectURL(small),
    base64: base64 ? await readBase64(small) : undefined,
  }
}

export const savePicture = (canvas: HTMLCanvasElement, type: string, quality?: number) =>
  new Promise<Blob>((resolve, reject) => {
    canvas.toBlob(
      (picture) => (picture ? resolve(picture) : reject(new Error('The picture cannot be saved'))),
      type,
      quality,
    )
  })

async function readBase64(file: Blob) {
  const bytes = new Uint8Array(await file.arrayBuffer())
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
}
