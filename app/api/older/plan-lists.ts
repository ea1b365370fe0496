import { recordsOf } from '@/api/reply'
import type { DataEnvelope } from '@/api/types/pages'
import type { Stock } from '@/api/types/plans'
import type { GoalPlanRow } from '@/api/types/wire'
import { apiClient } from '@/services/http'

import { fetchAssetClasses } from './plans'
import { toGoalPlan } from './rows'

// With their envelopes, unlike `fetchAssetClasses`.

export const fetchGoalBasedPlans = async () => ({
  data: recordsOf(await apiClient.get<DataEnvelope<GoalPlanRow[]>>('/goal-plans')).map(toGoalPlan),
})

export const fetchAssetBasedPlans = async () => ({ data: await fetchAssetClasses() })

export const fetchStocks = async () => ({
  data: recordsOf(
    await apiClient.get<DataEnvelope<Stock[]>>('/stocks', { params: { $limit: 20 } }),
  ),
})
