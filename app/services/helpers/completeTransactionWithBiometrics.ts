import { alert } from '@/platform/alert'
import { biometrics } from '@/platform/biometrics'
import { getPIN } from '@/services/storage'

/** Without a stored PIN nothing happens: the user types it. Never rejects. */
export async function completeTransactionWithBiometrics(onConfirm: (pin: string) => void) {
  try {
    const credentials = await getPIN()
    if (!credentials) return

    const sensor = await biometrics.sensor()
    await biometrics.prompt(`Authorize this transaction with ${sensor}`)
    onConfirm(credentials.password)
  } catch (error) {
    alert('Authentication Failure', (error as Error).message)
  } finally {
    biometrics.release()
  }
}
