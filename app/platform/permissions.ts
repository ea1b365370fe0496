import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker'
import { Linking, PermissionsAndroid, Platform } from 'react-native'

const ids = {
  IOS_CAMERA: 'IOS_CAMERA',
  IOS_PHOTO_LIBRARY: 'IOS_PHOTO_LIBRARY',
  CAMERA: 'CAMERA',
  READ_EXTERNAL_STORAGE: 'READ_EXTERNAL_STORAGE',
  READ_MEDIA_IMAGES: 'READ_MEDIA_IMAGES',
} as const

export type PermissionId = keyof typeof ids
type Answer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export const permissions = {
  ids,
  /** Asks nobody. Before the first request the answer is "denied". */
  check: (id: PermissionId) =>
    read(isCamera(id) ? getCameraPermissionsAsync : getMediaLibraryPermissionsAsync),
  request: (id: PermissionId) =>
    read(isCamera(id) ? requestCameraPermissionsAsync : requestMediaLibraryPermissionsAsync),
  /** For Android; iPhones ask through the push service. */
  requestNotifications: async () => {
    // Older systems show notifications without asking.
    if (Number(Platform.Version) < 33) return true
    const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS
    const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS).catch(() => 'denied')
    return answer === 'granted'
  },
  /** The app's own page in the settings of the phone. */
  openSettings: () => Linking.openSettings().catch(() => undefined),
}

const isCamera = (id: PermissionId) => id === 'CAMERA' || id === 'IOS_CAMERA'

async function read(ask: () => Promise<MediaLibraryPermissionResponse>): Promise<Answer> {
  try {
    const { granted, accessPrivileges, canAskAgain } = await ask()
    if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted'
    return canAskAgain ? 'denied' : 'blocked'
  } catch {
    return 'unavailable'
  }
}
