import { useEffect, useState } from 'react'

import { biometrics } from '@/platform/biometrics'

/** What the phone checks, "Face ID" for one. Empty until that is known, and where it is nothing. */
export function useBiometricSensorType() {
  const [sensorType, setSensorType] = useState('')

  useEffect(() => {
    biometrics.sensor().then(setSensorType, () => {})
  }, [])

  return sensorType
}
