/*
 * Pays into a challenge and loads leaderboards and joined challenges. Each dispatcher describes a
 * request: what to send, what to dispatch on success and the title for an error. A payment also
 * reaches the plan's side of the store, through an action of its own.
 */
import { fetchJoinedChallenges } from '@/api/challenges'
import { recordOf } from '@/api/reply'
import type { ChallengeFundRequest } from '@/api/types/challenges'
import type { DataEnvelope } from '@/api/types/pages'
import type { LeaderboardRow } from '@/api/types/wire'
import { apiClient } from '@/services/http'
import { updatePlanAmountSuccessAction } from '@/store/plan/actions'
import { requestsOf } from '@/store/requests'

import { fetchLeaderboardActionSuccess } from './actions'
import { CHALLENGE_TYPES } from './types'

const request = requestsOf(CHALLENGE_TYPES)

export const fundChallengeDispatcher = (payment: ChallengeFundRequest) =>
  request('FUND_CHALLENGE', {
    moves: 'plans',
    send: () => apiClient.post('/challenges/fund', payment),
    onSuccess: (_, dispatch) => {
      const { planId, periods } = payment
      // `Number` makes this a sum even where amounts are text: "100" and "50" give 150 instead of
      // joined digits. Without periods the total is 0.
      const total = periods.reduce((sum, { amount }) => sum + Number(amount), 0)
      dispatch({ type: CHALLENGE_TYPES.FUND_CHALLENGE_SUCCESS })
      // One action carries the total of all periods. It comes from the payment that was sent,
      // since the reply is not read.
      dispatch(updatePlanAmountSuccessAction(planId, total, 'credit-plan'))
    },
    onError: 'Fund Challenge Error',
  })

export const getLeaderboardDispatcher = (name: string, isInView?: () => boolean) =>
  request('GET_LEADERBOARD', {
    isInView,
    send: () =>
      apiClient.get<DataEnvelope<LeaderboardRow>>('/challenges/leaderboard', { params: { name } }),
    onSuccess: (reply, dispatch) => {
      const board = recordOf(reply)
      // A board without rows gets an empty list, so readers of the state find an array. The spread
      // must come first, or a missing list would overwrite the default.
      dispatch(fetchLeaderboardActionSuccess({ ...board, leaderboard: board.leaderboard ?? [] }))
    },
    onError: 'Leaderboard Error',
  })

export const getJoinedChallenges = (isInView?: () => boolean) =>
  request('GET_JOINED_CHALLENGES', {
    isInView,
    send: fetchJoinedChallenges,
    onSuccess: (data, dispatch) => {
      dispatch({ type: CHALLENGE_TYPES.GET_JOINED_CHALLENGES_SUCCESS, data })
      // The list goes to the store and is also given back, wrapped in `data`, which the other
      // requests here do not do.
      return { data }
    },
    onError: 'Challenge Error',
  })
