import { type NavigationProp, useNavigation } from '@react-navigation/native'

import { useWalletQuery } from '@/api/queries/wallet'
import type { Amount } from '@/api/types/money'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import type { AssetClassStackParams, AssetPlanParams } from '@/navigation/params'
import { appsFlyerAnalytics, facebookAnalytics } from '@/services/analytics'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'
import { useCreatePlanMutation } from '@/view/App/Plans/mutations/create'

/** The last step of the wizard for plans in one class of assets. */
export function useCreateAssetPlan({ id: assetId, planType, fromDashboard }: AssetPlanParams) {
  const navigation = useNavigation<NavigationProp<AssetClassStackParams>>()
  const { id: userId } = useAppSelector(selectAppUser)
  const { wallet } = useWalletQuery()
  const { mutate, isPending } = useCreatePlanMutation()
  useStayWhile(isPending)

  const create = (planName: string, months: number, recurringAmount: Amount = 0) =>
    mutate(
      {
        name: planName,
        duration: months,
        recurringFrequency: 'monthly',
        planType,
        userId,
        category: 'asset-class',
        type: 'normal',
        isRecurring: false,
        recurringAmount,
        goalTimeline: months,
        goalAmount: 0,
        // The server takes either name, and knows by it whether the plan has an end.
        [months > 0 ? 'fundingSource' : 'fundingSourceType']: 'Wallet',
        fundingSourceId: wallet.id,
        assetId,
        assetType: 'Portfolio',
      },
      {
        onSuccess: ({ plan }) => {
          facebookAnalytics.logEvent('create_plan')
          if (months === 0) appsFlyerAnalytics.logEvent('create_plan')
          navigation.reset({
            routes: [
              {
                name: 'PlanCreationSuccess',
                params: { planId: plan.id, planName, fromDashboard },
              },
            ],
          })
        },
      },
    )

  return { create, isCreating: isPending }
}
