import { alert } from '@/platform/alert'
import { logCalls } from '@/platform/deviceLog.web'

import type { permissions as native } from './permissions'

export const permissions: typeof native = logCalls('permissions', {
  ids: {
    IOS_CAMERA: 'IOS_CAMERA',
    IOS_PHOTO_LIBRARY: 'IOS_PHOTO_LIBRARY',
    CAMERA: 'CAMERA',
    READ_EXTERNAL_STORAGE: 'READ_EXTERNAL_STORAGE',
    READ_MEDIA_IMAGES: 'READ_MEDIA_IMAGES',
  },
  // The browser asks by itself once the camera opens, unless the user has refused for good.
  check: async (id) =>
    (id === 'CAMERA' || id === 'IOS_CAMERA') && (await isCameraRefused()) ? 'blocked' : 'granted',
  request: async (id) => permissions.check(id),
  requestNotifications: async () => true,
  openSettings: () =>
    new Promise<void>((resolve) => {
      alert(
        'Browser settings',
        'To let Kova use your camera and photos, open the settings of this site beside its address.',
        [{ text: 'OK', onPress: resolve }],
      )
    }),
})

/** Some browsers do not tell. */
async function isCameraRefused() {
  try {
    const { state } = await navigator.permissions.query({ name: 'camera' })
    return state === 'denied'
  } catch {
    return false
  }
}
