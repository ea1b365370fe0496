import { useEffect } from 'react'
import { Platform } from 'react-native'

import { usePermission } from '@/api/permissions/usePermission'

/** Both ask as soon as the screen shows. */
export const useCameraPermission = () =>
  useAskedPermission(Platform.OS === 'ios' ? 'IOS_CAMERA' : 'CAMERA')

export const useLibraryPermission = () =>
  useAskedPermission(Platform.OS === 'ios' ? 'IOS_PHOTO_LIBRARY' : 'READ_EXTERNAL_STORAGE')

function useAskedPermission(id: Parameters<typeof usePermission>[0]) {
  const permission = usePermission(id)
  const { askForPermission } = permission

  useEffect(() => {
    void askForPermission()
  }, [askForPermission])

  return permission
}
