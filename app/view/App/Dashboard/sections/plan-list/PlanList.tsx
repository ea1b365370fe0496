import { useNavigation } from '@react-navigation/native'

import { usePlans } from '@/api/queries/plans'
import { Button } from '@/components/buttons/Button'
import { Glyph } from '@/components/icons'
import { Bleed, Box, Text } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { colors } from '@/components/theme/tokens'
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
      {/* Above what follows, so that the whole room around the link takes presses. */}
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" zIndex={1}>
        <Text role="heading" variant="header-h3-18-reg">
          {hasPlans || requestStatus !== 'success' ? 'Your Plans' : 'Create a plan'}
        </Text>
        <Button
          preset="link"
          disabled={!hasPlans}
          onPress={() => navigation.navigate(...paths.signedIn({ screen: 'UserPlans' }))}
        >
          <Box flexDirection="row" alignItems="center">
            <Text variant="button-15-bold" color={hasPlans ? 'text-black' : 'soft-tect'}>
              View all plans
            </Text>
            <Glyph
              name="chevron-forward"
              size={20}
              color={colors[hasPlans ? 'text-black' : 'soft-tect']}
            />
          </Box>
        </Button>
      </Box>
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
