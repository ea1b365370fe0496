import { AxiosError } from 'axios'

import { runHooks } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { useProfileCall } from './useProfileCall'

afterEach(() => jest.useRealTimers())

test('after a minute of silence nobody waits another one to learn what has arrived', async () => {
  const { hooks } = await runHooks(useProfileCall)
  standIn.hold('GET /api/v2/auth/profile')
  jest.useFakeTimers()

  const send = () => Promise.reject(new AxiosError('timeout', AxiosError.ECONNABORTED))
  const failure = hooks.current(send, () => true).catch((error: unknown) => error)
  await jest.advanceTimersByTimeAsync(3000)
  expect(await failure).toMatchObject({ message: 'timeout' })
})
