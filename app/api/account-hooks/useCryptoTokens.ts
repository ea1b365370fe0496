import { useQuery } from '@tanstack/react-query'

import { withStatus } from '@/api/cache/withStatus'
import { getConfigSetting } from '@/api/newer/config'
import type { CurrencyRateRow } from '@/api/types/wire'

const NO_TOKENS: CurrencyRateRow[] = []

/** The coins that can be paid in and out. */
export function useCryptoTokens() {
  const query = useQuery({
    queryKey: ['cryptoTokens'],
    queryFn: () => getConfigSetting('currency', 'currency_type', 'crypto'),
    // Nothing can be sent in a coin that is not named.
    select: (rows) => rows.filter(({ symbol }) => symbol),
  })
  return { ...withStatus(query), tokens: query.data ?? NO_TOKENS }
}
