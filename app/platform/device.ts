import { applicationId } from 'expo-application'
import * as Device from 'expo-device'
import { initialWindowMetrics } from 'react-native-safe-area-context'

/** The tallest status bar above a plain rectangular screen. */
const PLAIN_STATUS_BAR = 24

export const device = {
  bundleId: applicationId,
  brand: async () => Device.brand ?? '',
  /** An iPhone's identifier, as "iPhone17,1"; Android phones have only a name. */
  modelId: String(Device.modelId ?? Device.modelName ?? ''),
  osName: Device.osName ?? '',
  osVersion: Device.osVersion ?? '',
  hasNotch: (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR,
}
