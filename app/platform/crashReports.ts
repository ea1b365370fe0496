import { getCrashlytics, recordError } from '@react-native-firebase/crashlytics'

import { quietly } from './quietly'

export const crashReports = {
  record: (error: unknown) => {
    // The SDK drops whatever is not an Error.
    const report = error instanceof Error ? error : new Error(String(error))
    quietly(() => recordError(getCrashlytics(), report))
  },
}
