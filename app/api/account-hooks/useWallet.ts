import { useMutation, useQuery } from '@tanstack/react-query'

import { QUERY_KEYS } from '@/api/cache/keys'
import { withStatus } from '@/api/cache/withStatus'
import { useInvalidateCache } from '@/api/queries/invalidate'
import { useWalletQuery } from '@/api/queries/wallet'
import { recordOf } from '@/api/reply'
import type { DataEnvelope } from '@/api/types/pages'
import { apiClient } from '@/services/http'

/** The wallet and the user's bank accounts in naira, which are paid into it. */
export function useWallet() {
  const { wallet } = useWalletQuery()
  const { accountNumbers, error, isLoading, refetch } = useGetAccountNumbers()
  const { invalidateAccountNumbers } = useInvalidateCache()
  const generation = useMutation({
    mutationKey: ['generateAccounts'],
    mutationFn: (bvn: string) => apiClient.post('/nubans/generate', { bvn }),
    onSuccess: () => {
      void invalidateAccountNumbers()
    },
  })

  return {
    wallet,
    accountNumbers,
    loadingAccountNumbers: isLoading,
    fetchAccountNumbersError: error,
    fetchNubanAccounts: refetch,
    generateAccounts: generation.mutateAsync,
    accountNumbersError: generation.error,
  }
}

const getAccountNumbers = async () =>
  Object.values(recordOf(await apiClient.get<DataEnvelope<Record<string, unknown>>>('/nubans')))

const NO_ACCOUNTS: unknown[] = []

export function useGetAccountNumbers() {
  const query = useQuery({ queryKey: [QUERY_KEYS.accountNumbers], queryFn: getAccountNumbers })
  const error: { msg?: string } = query.isError
    ? { msg: 'Unable to fetch your Nuban accounts.' }
    : {}
  return { ...withStatus(query), accountNumbers: query.data ?? NO_ACCOUNTS, error }
}
