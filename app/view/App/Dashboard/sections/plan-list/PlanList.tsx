import { useNavigation } from '@react-navigation/native'
import { FlatList } from 'react-native'

import { usePlans } from '@/api/queries/plans'
import { Button } from '@/components/buttons/Button'
import { Glyph } from '@/components/icons'
import { Bleed, Box, Text } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { getComputedWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { useFirstLook } from '@/view/App/Dashboard/sections/useFirstLook'
import { toPlanOnHome } from '@/view/App/Dashboard/toPlanOnHome'
import { CreatePlanCard, PlanCard } from '@/view/App/Plans/plan-tiles'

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
          <Bleed horizontal="m">
            <FlatList
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={{ padding: getComputedWidth(20), paddingTop: 16 }}
              data={plans}
              keyExtractor={({ id }) => String(id)}
              ListHeaderComponent={CreatePlanCard}
              renderItem={({ item }) => (
                <PlanCard
                  plan={item}
                  onNavigate={() => navigation.navigate(...toPlanOnHome(item.id))}
                />
              )}
            />
          </Bleed>
        </>
      )}
    </Box>
  )
}
