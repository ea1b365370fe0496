import { useServerMutation } from '@/api/cache/useServerMutation'
import { useInvalidateCache } from '@/api/queries/invalidate'

/**
 * A call that moves money. Balance, totals and transactions are loaded anew before the caller hears
 * how it went. After a failure too: when only the answer was lost, the money has moved all the same.
 */
export function useMoneyMutation<Reply, Values>(
  mutationKey: string,
  mutationFn: (values: Values) => Promise<Reply>,
) {
  const { invalidateTransactionRelatedCache } = useInvalidateCache()
  return useServerMutation({
    mutationKey: [mutationKey],
    mutationFn,
    onSettled: () => invalidateTransactionRelatedCache(),
  })
}
