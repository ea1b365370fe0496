/*
 * Fetches the goal templates on mount and offers them as slides, each leading to the screen that
 * creates a goal from its template. Store state decides what is drawn: a spinner, a retry or the
 * slider. Templates are reshaped into the slider's own fields on the way, and a press has to pass
 * the plan check before it navigates.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ActivityIndicator } from 'react-native'

import type { GoalPlanTemplate } from '@/api/types/plans'
import { Box } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { colors } from '@/components/theme/tokens'
import { RemoteImage } from '@/platform/remoteImage'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { fetchGoalPlansDispatcher } from '@/store/plan/unplaced'
import { SectionTitle } from '@/view/App/Dashboard/sections/SectionTitle'

import { SliderComp } from './SliderComp'
import { useMayCreatePlan } from './useMayCreatePlan'

/** What a plan can save for. */
export function Goals() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { goalPlans, requestStatus } = useAppSelector((state) => state.plan)
  const mayCreatePlan = useMayCreatePlan()
  useEffect(() => {
    void dispatch(fetchGoalPlansDispatcher())
  }, [dispatch])

  const open = (item: GoalPlanTemplate) => {
    if (!mayCreatePlan()) return
    navigation.navigate('GoalClass', {
      screen: 'CreateGoal',
      params: { item, fromDashboard: true },
    })
  }

  // The three states exclude one another, so templates loaded earlier disappear while the shared
  // plan status is pending or failed.
  return (
    <Box>
      <SectionTitle title="Goals" subtitle="Put your money where your mind is" />
      {requestStatus === 'pending' && (
        <ActivityIndicator aria-label="Loading" color={colors.primary} />
      )}
      {requestStatus === 'failed' && (
        <Retry
          text="Failed to fetch goal plans"
          onRetry={() => dispatch(fetchGoalPlansDispatcher())}
        />
      )}
      {requestStatus === 'success' && (
        <SliderComp
          hasIcon
          data={goalPlans.map((template) => ({
            title: template.planName,
            subtitle: template.planDescription,
            illustration: template.planImage,
            icon: <Mark picture={template.landingPageImage} />,
            // The closure keeps the whole template, because the create screen receives that and
            // not the few fields that the slide shows.
            onClick: () => open(template),
          }))}
        />
      )}
    </Box>
  )
}

/**
 * A string is taken as an address and wrapped, so 'a.png' becomes { uri: 'a.png' }. Anything else
 * is handed on as it stands.
 */
const Mark = ({ picture }: { picture: GoalPlanTemplate['landingPageImage'] }) => (
  <RemoteImage
    source={typeof picture === 'string' ? { uri: picture } : picture}
    style={{ width: 33, height: 33 }}
  />
)
