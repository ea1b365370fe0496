import { Platform } from 'react-native'

import type { PickedImage } from '@/api/types/identity'
import { alert } from '@/platform/alert'
import { mediaPicker } from '@/platform/mediaPicker'

type Options = Parameters<typeof mediaPicker.openLibrary>[0]
type Picked = Awaited<ReturnType<typeof mediaPicker.openLibrary>>

export const DEFAULT_OPTIONS: Options = {
  maxWidth: 500,
  maxHeight: 500,
  quality: 1,
  mediaType: 'photo',
  cameraType: 'front',
  includeBase64: true,
}

/** From the photo library. Gives nothing when the user cancels, or after telling why it failed. */
export const pickPhoto = async (options?: Options) =>
  readPhoto(await mediaPicker.openLibrary({ ...DEFAULT_OPTIONS, ...options }))

/** From the phone's camera app. Options given here replace the usual ones, its size limit too. */
export const takePhoto = async (options = DEFAULT_OPTIONS) =>
  readPhoto(await mediaPicker.openCamera(options))

function readPhoto(picked: Picked): PickedImage | undefined {
  if ('cancelled' in picked) return undefined
  if ('errorCode' in picked) {
    alert(ERROR_TITLES[picked.errorCode] ?? (picked.errorMessage || 'Something went wrong'))
    return undefined
  }
  const photo = picked.assets[0]
  if (!photo) return undefined
  const uri = Platform.OS === 'ios' ? photo.uri.replace('file://', '') : photo.uri
  return { ...photo, uri, name: photo.fileName }
}

const ERROR_TITLES: Record<string, string | undefined> = {
  permission: 'Permission denied',
  camera_unavailable: 'Camera unavailable',
}
