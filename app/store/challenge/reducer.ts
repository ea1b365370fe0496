/*
 * Keeps the joined challenges, one leaderboard and the status of the requests. Loading replaces
 * the list or the board as a whole, while joining and deleting change the list by one plan. Those
 * two actions are excepted from the tracking of request progress.
 */
import type { JoinedChallenge, Leaderboard } from '@/api/types/challenges'
import type { UserPlan } from '@/api/types/plans'
import type { RequestStatus } from '@/services/helpers/requests'
import { progressOf, sliceReducer } from '@/store/slice-reducer'

import { CHALLENGE_TYPES } from './types'

type ChallengeState = {
  requestStatus: RequestStatus
  challenges: JoinedChallenge[]
  /** Of the challenge that was looked at last. */
  leaderboard: Leaderboard
}

export const initialState: ChallengeState = {
  requestStatus: 'idle',
  challenges: [],
  leaderboard: { leaderboard: [], totalRegistered: 0 },
}

export const challengeReducer = sliceReducer<ChallengeState>(
  initialState,
  {
    [CHALLENGE_TYPES.GET_LEADERBOARD_SUCCESS]: (
      _,
      { leaderboardData }: { leaderboardData: Leaderboard },
    ) => ({ leaderboard: leaderboardData }),
    // The loaded list takes the place of the old one, so a challenge added by the join action
    // stays only if the loaded list has it too.
    [CHALLENGE_TYPES.GET_JOINED_CHALLENGES_SUCCESS]: (
      _,
      { data }: { data: JoinedChallenge[] },
    ) => ({
      challenges: data,
    }),
    // The action brings a bare plan. It is wrapped in the shape of a loaded challenge, with the
    // plan's name as the challenge's, and goes to the end of the list.
    [CHALLENGE_TYPES.LISTEN_JOIN_CHALLENGE_SUCCESS]: (
      { challenges },
      { data: plan }: { data: UserPlan },
    ) => ({
      challenges: [...challenges, { challenge: { planName: plan.name }, challengePlan: plan }],
    }),
    // Compares the ids of the plans, not of the challenges.
    [CHALLENGE_TYPES.LISTEN_DELETE_CHALLENGE_SUCCESS]: (
      { challenges },
      { plan }: { plan: UserPlan },
    ) => ({ challenges: challenges.filter(({ challengePlan }) => challengePlan.id !== plan.id) }),
  },
  progressOf(CHALLENGE_TYPES, {
    except: ['LISTEN_JOIN_CHALLENGE_SUCCESS', 'LISTEN_DELETE_CHALLENGE_SUCCESS'],
  }),
)
