import { useQuery } from '@tanstack/react-query'

import { withStatus } from './cache/withStatus'
import { useMoneyMutation } from './money/useMoneyMutation'
import { decideGift, fetchGift } from './older/plans'

const GIFT = 'gift'

export const useGift = (id: number) =>
  withStatus(useQuery({ queryKey: [GIFT, id], queryFn: () => fetchGift(id) }))

/** For the recipient. An accepted gift becomes one of the plans. */
export const useDecideGiftMutation = (id: number) =>
  useMoneyMutation('decide-gift', (decision: 'accept' | 'decline') => decideGift(id, decision), {
    touched: 'plans',
    alsoTouched: GIFT,
    isRepeatable: (decision) => decision === 'decline',
  })
