/*
 * Builds the action that brings a leaderboard to the challenge reducer.
 */
import type { Leaderboard } from '@/api/types/challenges'

import { CHALLENGE_TYPES } from './types'

export const fetchLeaderboardActionSuccess = (leaderboardData: Leaderboard) => ({
  type: CHALLENGE_TYPES.GET_LEADERBOARD_SUCCESS,
  leaderboardData,
})
