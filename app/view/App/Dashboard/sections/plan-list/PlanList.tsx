import { useNavigation } from '@react-navigation/native'

import { usePlans } from '@/api/queries/plans'
import { Bleed, Box, Text } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { SectionHeader } from '@/components/section-header/SectionHeader'
import { paths } from '@/navigation/paths'
import { useFirstLook } from '@/view/App/Dashboard/sections/useFirstLook'
import { CreatePlanCard } from '@/view/App/Plans/plan-tiles/CreatePlanCard'
import { PlanRow } from '@/view/App/Plans/plan-tiles/PlanRow'

import { PlanListLoader } from './PlanListLoader'

export function PlanList() {
  const navigation = useNavigation()
  const { plans, hasPlans, requestStatus, refetch } = usePlans()
  const isFirstLook = useFirstLook()
  if (isFirstLook) return <PlanListLoader isFirstLook />

  return (
    <Box mt="m">
      <SectionHeader
        title={hasPlans || requestStatus !== 'success' ? 'Your Plans' : 'Create a plan'}
        linkText="View all plans"
        linkColor="text-black"
        disabled={!hasPlans}
        onPress={() => navigation.navigate(...paths.signedIn({ screen: 'UserPlans' }))}
      />
      {requestStatus === 'pending' && <PlanListLoader />}
      {requestStatus === 'failed' && (
        <Retry
          text="We couldn't fetch your plans"
          onRetry={refetch}
          containerStyle={{ marginVertical: 16 }}
        />
      )}
      {requestStatus === 'success' && (
        <>
          {!hasPlans && (
            <Text color="soft-tect" mt="s">
              Start your investment journey by creating a plan
            </Text>
          )}
          <Bleed horizontal="m" mt="m">
            <PlanRow first={<CreatePlanCard />} plans={plans} />
          </Bleed>
        </>
      )}
    </Box>
  )
}
