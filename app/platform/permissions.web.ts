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
  // The browser asks by itself once the camera opens.
  check: async () => 'granted',
  request: async () => 'granted',
  requestNotifications: async () => true,
  openSettings: async () =>
    alert(
      'Browser settings',
      'To let Kova use your camera and photos, open the settings of this site beside its address.',
    ),
})
