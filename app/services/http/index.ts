import axios, { AxiosError, AxiosHeaders, type AxiosInstance, type AxiosResponse } from 'axios'

import { EnvConfig } from '@/services/config'
import { isSessionOver, tellSessionEnd } from '@/services/session-end'

import { useAuthentication, useDeviceInfo } from './request-headers'

/** For the older API. */
export const apiClient = withUserAndDevice(createClient(EnvConfig.API_BASE_URL))
/** For the newer API. */
export const newApiClient = withUserAndDevice(createClient(EnvConfig.NEW_API_BASE_URL))

function withUserAndDevice(client: AxiosInstance) {
  client.interceptors.request.use(useAuthentication)
  client.interceptors.request.use(useDeviceInfo)
  return client
}

/** Before the failure reaches whoever has asked: what they do next depends on it. */
async function noticeSessionEnd(error: AxiosError) {
  const [, token] = String(error.config?.headers.get('authorization')).split(' ')
  // A phone that has lost the token sends none.
  if (isSessionOver(error.response?.data)) await tellSessionEnd(token)
  throw error
}

/** For a call that must not tell who the user is; all others take one of the clients above. */
export function createClient(baseURL: string) {
  const client = axios.create({ baseURL, timeout: 60_000 })
  client.interceptors.response.use(refusePage)
  client.interceptors.response.use(undefined, noticeSessionEnd)
  client.interceptors.response.use(undefined, forgetRequest)
  return client
}

/** A hotel's sign-in page, say, comes with status 200 too. Plain words like "OK" are an answer. */
function refusePage(response: AxiosResponse<unknown>) {
  const { data } = response
  if (typeof data !== 'string' || !data.trimStart().startsWith('<')) return response
  throw new AxiosError("The server's answer cannot be read")
}

/** Failures are reported and stored: what was sent, PIN and token included, must not go along. */
function forgetRequest({ message, code, response }: AxiosError) {
  const answer = response && {
    status: response.status,
    statusText: response.statusText,
    data: response.data,
    headers: {},
    config: { headers: new AxiosHeaders() },
  }
  return Promise.reject(new AxiosError(message, code, undefined, undefined, answer))
}
