import type { InternalAxiosRequestConfig } from 'axios'
import { Platform } from 'react-native'

import { attribution } from '@/platform/attribution'
import { device } from '@/platform/device'
import { AppConstants } from '@/services/config'
import { fetchItemFromStorage } from '@/services/storage'

export async function useAuthentication(request: InternalAxiosRequestConfig) {
  const token = await fetchItemFromStorage('sessionToken')
  if (token) request.headers.set('authorization', `Bearer ${token}`)
  return request
}

export async function useDeviceInfo(request: InternalAxiosRequestConfig) {
  const [brand, attributionId] = await Promise.all([device.brand(), findAttributionId()])
  request.headers.set({
    appVersion: AppConstants.APP_VERSION,
    device: `${brand}(${device.modelId})`,
    osVersion: device.osVersion,
    'kova-platform': 'mobile',
    'kova-platform-os': Platform.OS,
    'x-appsflyer-id': attributionId,
  })
  return request
}

/** Null, and so no header, when the service is off or fails: the request goes out all the same. */
async function findAttributionId() {
  try {
    return await attribution.getId()
  } catch {
    return null
  }
}
