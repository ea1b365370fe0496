import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useEffect } from 'react'
import { ActivityIndicator } from 'react-native'

import { useChallengeMonths } from '@/api/challenges'
import type { ChallengeBreakdownPeriod, UserPlan } from '@/api/types/plans'
import { Box, Divider, Text } from '@/components/primitives'
import { Switch } from '@/components/switch/Switch'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { setUserProperties } from '@/services/analytics'
import { formatPlanValue } from '@/services/format-amount'
import { getEmoji } from '@/services/helpers/getEmoji'
import { convertStringToSentenceCase, PROFILE_TYPES } from '@/services/vocabulary'
import { getLeaderboardDispatcher } from '@/store/challenge/thunks'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { selectUserId } from '@/store/user/selectors'
import { useEditPlanMutation } from '@/view/App/Plans/mutations/edit'
import { TurnOnChip } from '@/view/App/Plans/TurnOnChip'

import { ActionRow } from './ActionRow'

type Props = { plan: UserPlan }

/** What can be set for a plan. */
export function PlanActions({ plan }: Props) {
  const navigation = useNavigation()
  const { type: profile = 'flexible' } = useAppSelector((state) => state.plan.investmentProfile)
  const isChallenge = plan.type === 'savings'
  const { data: months } = useChallengeMonths(plan.name, isChallenge)

  useEffect(() => {
    if (plan.isRecurring) setUserProperties({ has_autoinvest_on: true })
  }, [plan])

  const openAutoInvest = () =>
    navigation.navigate(
      ...paths.signedIn({
        screen: 'EditAutoInvestStack',
        params: { screen: 'EditAutoInvest', params: { plan, fromPlanDetails: true } },
      }),
    )

  return (
    <Box px="m">
      <Divider />
      {plan.type === 'build-wealth' && (
        <ActionRow
          title="Portfolio"
          onPress={() =>
            navigation.navigate(
              ...paths.signedIn({ screen: 'EditPortfolioSA', params: { planId: plan.id } }),
            )
          }
        >
          <Text containsEmoji>
            {convertStringToSentenceCase(profile)} {getEmoji(PROFILE_TYPES[profile.toLowerCase()])}
          </Text>
        </ActionRow>
      )}
      <ActionRow
        title="Automate your investments"
        subTitle={plan.isRecurring ? undefined : 'Currrently turned off. Tap to set'}
        onPress={isChallenge ? undefined : openAutoInvest}
      >
        {plan.isRecurring ? (
          <Text color="primary">
            {isChallenge
              ? toNextCharge(months)
              : `${formatPlanValue(plan.recurringAmount)} ${plan.recurringFrequency}`}
          </Text>
        ) : (
          <TurnOnChip text="Turn On" />
        )}
      </ActionRow>
      {plan.planType !== 'Stocks Plan' && <Reinvest plan={plan} />}
      {plan.assetId === 1 && (
        <ActionRow
          title="What's this plan made of?"
          onPress={() =>
            navigation.navigate(
              ...paths.signedIn({
                screen: 'KovaPortfolioStack',
                params: { screen: 'Stocks', params: { portfolioId: plan.assetId ?? 1 } },
              }),
            )
          }
        >
          <Text color="primary">View Portfolio</Text>
        </ActionRow>
      )}
      {isChallenge && <Position plan={plan} />}
    </Box>
  )
}

/** Of the challenge, which takes another amount each month of the year. */
function toNextCharge(months?: ChallengeBreakdownPeriod[]) {
  const next = dayjs().month() + 2
  if (next > 12) return 'No Charge next month'
  // Until the months are known, $0 would be a false answer.
  return months && `$${months.find(({ period }) => period === next)?.amount ?? 0} next month`
}

function Reinvest({ plan }: Props) {
  const { mutate, isPending, variables } = useEditPlanMutation(
    plan.id,
    'Could not toggle reinvest at this time',
  )
  // Moves at once, and back by itself when the server refuses.
  const isOn = Boolean(isPending ? variables.reinvest : plan.reinvest)

  return (
    <ActionRow title="Re-invest after maturity">
      {isPending && <ActivityIndicator aria-label="Saving" size="small" color={colors.primary} />}
      <Switch
        aria-label="Re-invest after maturity"
        value={isOn}
        isLoading={isPending}
        onValueChange={() => mutate({ reinvest: !isOn })}
        // Drawn at 80 %, it would stand off the margin.
        style={{ marginRight: -5, transform: [{ scale: 0.8 }] }}
      />
    </ActionRow>
  )
}

function Position({ plan }: Props) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const userId = useAppSelector(selectUserId)
  const { leaderboard, totalRegistered } = useAppSelector((state) => state.challenge.leaderboard)
  const rank = leaderboard.find((entry) => entry.userId === userId)?.rank

  useEffect(() => {
    void dispatch(getLeaderboardDispatcher(plan.name, navigation.isFocused))
  }, [plan.name, dispatch, navigation])

  return (
    <ActionRow
      title="Position"
      onPress={() =>
        navigation.navigate(
          ...paths.signedIn({
            screen: 'PayDayStack',
            params: { screen: 'PayDayLeaderboard', params: { plan } },
          }),
        )
      }
    >
      <Text>
        <Text color="primary">{rank || '-'} </Text>/ {totalRegistered}
      </Text>
    </ActionRow>
  )
}
