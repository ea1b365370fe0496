import { useQuery } from '@tanstack/react-query'

import { apiClient } from '@/services/http'

import { withStatus } from './cache/withStatus'
import { useMoneyMutation } from './money/useMoneyMutation'
import { path } from './path'
import { recordOf } from './reply'
import type { DataEnvelope } from './types/pages'
import type { GiftedPlan } from './types/plans'

const GIFT = 'gift'

const fetchGift = async (id: number) =>
  recordOf(await apiClient.get<DataEnvelope<GiftedPlan>>(path`/gifted-plans/${id}`))

export const useGift = (id: number) =>
  withStatus(useQuery({ queryKey: [GIFT, id], queryFn: () => fetchGift(id) }))

/** For the recipient. An accepted gift becomes one of the plans. */
export const useDecideGiftMutation = (id: number) =>
  useMoneyMutation(
    'decide-gift',
    (decision: 'accept' | 'decline') => apiClient.post(path`/gifted-plans/${id}/${decision}`),
    { touched: 'plans', alsoTouched: GIFT },
  )
