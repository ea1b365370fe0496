import { AxiosError, type AxiosResponse } from 'axios'

import { queryClient } from './query-client'

const answered = (status: number) =>
  new AxiosError('', undefined, undefined, undefined, { status } as AxiosResponse)

test.each<[string, Error, number]>([
  ['a refusal', answered(400), 1],
  ['a server in trouble', answered(500), 3],
  ['no connection', new AxiosError('Network Error', AxiosError.ERR_NETWORK), 3],
  ['a minute of silence', new AxiosError('timeout', AxiosError.ECONNABORTED), 1],
])('%s', async (trouble, error, calls) => {
  const load = jest.fn(() => Promise.reject(error))
  const query = queryClient.fetchQuery({ queryKey: [trouble], queryFn: load, retryDelay: 0 })

  await expect(query).rejects.toBe(error)
  expect(load).toHaveBeenCalledTimes(calls)
})
