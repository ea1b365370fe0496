import { EnvConfig } from '@/services/config'

/** Reports what the provider's page shows, until the page is left. */
export const STATUS_SCRIPT = `
  setInterval(function () {
    if (!window.ReactNativeWebView) return
    var type = document.querySelector('.mmoney-success')
      ? 'success'
      : document.querySelector('.mmoney-failure')
        ? 'failure'
        : 'waiting'
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type }))
  }, 800)
  true
`

type Outcome = 'success' | 'failure' | 'waiting'

/** Pages post other things as well. */
export function readOutcome(message: string): Outcome {
  try {
    const { type } = JSON.parse(message)
    return type === 'success' || type === 'failure' ? type : 'waiting'
  } catch {
    return 'waiting'
  }
}

/** Whether the provider has handed the user back after this payment, and not after another. */
export function isSuccessAddress(url: string, requestId: string) {
  const address = EnvConfig.MOMO_SUCCESS_URL.replace(':id', () => requestId)
  return url.startsWith(address) && /^([/?#]|$)/.test(url.slice(address.length))
}
