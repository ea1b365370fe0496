import { useCallback, useState } from 'react'
import { AppState } from 'react-native'

import { device } from '@/platform/device'
import { type PermissionId, permissions } from '@/platform/permissions'

import { pause, waitFor } from './waitFor'

type PermissionStatus = 'idle' | 'success' | 'unauthorized'

/** The camera or the photos. The status is `idle` until the user has been asked. */
export function usePermission(wanted?: PermissionId) {
  const [status, setStatus] = useState<PermissionStatus>('idle')
  const id = wanted && onThisSystem(wanted)

  const askForPermission = useCallback(async () => {
    if (!id) return
    const known = await permissions.check(id)
    const answer = known === 'denied' || known === 'blocked' ? await permissions.request(id) : known
    setStatus(answer === 'granted' || answer === 'limited' ? 'success' : 'unauthorized')
  }, [id])

  /** Asks again once the user is back from the settings of the phone. */
  const handlePressSettings = useCallback(async () => {
    await permissions.openSettings()
    // The app still counts as active while the settings open.
    await pause(1000)
    await waitFor(() => AppState.currentState === 'active')
    void askForPermission()
  }, [askForPermission])

  return {
    status,
    isIdle: status === 'idle',
    isSuccessful: status === 'success',
    isUnauthorized: status === 'unauthorized',
    askForPermission,
    handlePressSettings,
  }
}

/** Android 13 has put a permission for pictures in the place of the one for all files. */
const onThisSystem = (id: PermissionId): PermissionId =>
  id === 'READ_EXTERNAL_STORAGE' && Number(device.osVersion) >= 13 ? 'READ_MEDIA_IMAGES' : id
