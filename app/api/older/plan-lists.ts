import { recordsOf } from '@/api/reply'
import type { DataEnvelope } from '@/api/types/pages'
import type { AssetClassInfo, GoalPlanTemplate, Stock } from '@/api/types/plans'
import { apiClient } from '@/services/http'

// With their envelopes, unlike `fetchAssetClasses`.

export const fetchGoalBasedPlans = async () => ({
  data: recordsOf(await apiClient.get<DataEnvelope<GoalPlanTemplate[]>>('/goal-plans')),
})

export const fetchAssetBasedPlans = async () => ({
  data: recordsOf(await apiClient.get<DataEnvelope<AssetClassInfo[]>>('/asset-classes')),
})

export const fetchStocks = async () => ({
  data: recordsOf(
    await apiClient.get<DataEnvelope<Stock[]>>('/stocks', { params: { $limit: 20 } }),
  ),
})
