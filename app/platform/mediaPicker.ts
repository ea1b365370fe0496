import {
  CameraType,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'

import { readPhoto } from './readPhoto'
import type { PhotoSize } from './shrinkPhoto'

export type PickerOptions = PhotoSize & {
  mediaType?: 'photo'
  cameraType?: 'front' | 'back'
  includeBase64?: boolean
}

type Picked =
  | { cancelled: true }
  | { errorCode: 'permission' | 'camera_unavailable' | 'others'; errorMessage?: string }
  | { assets: { uri: string; fileName: string; type: string; base64?: string }[] }

/** The photo library and the camera app of the phone. */
export const mediaPicker = {
  openLibrary: async (options: PickerOptions): Promise<Picked> => {
    const result = await launchImageLibraryAsync().catch(() => undefined)
    return result ? readPhotos(result, options) : { errorCode: 'others' }
  },

  openCamera: async (options: PickerOptions): Promise<Picked> => {
    const permission = await requestCameraPermissionsAsync().catch(() => undefined)
    if (!permission?.granted) return { errorCode: 'permission' }

    const cameraType = CameraType[options.cameraType ?? 'back']
    const result = await launchCameraAsync({ cameraType }).catch(() => undefined)
    return result ? readPhotos(result, options) : { errorCode: 'camera_unavailable' }
  },
}

async function readPhotos({ assets }: ImagePickerResult, options: PickerOptions): Promise<Picked> {
  if (!assets) return { cancelled: true }
  try {
    return { assets: await Promise.all(assets.map((asset) => readPhoto(asset, options))) }
  } catch {
    return { errorCode: 'others' }
  }
}
