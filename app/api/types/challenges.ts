import type { UserPlan } from './plans'

export type JoinedChallenge = {
  challenge: { planName: string }
  /** The plan that collects the money. */
  challengePlan: UserPlan
}

export type ChallengeJoinRequest = {
  name: string
  nickname: string
  nextChargeDate: string
  chargeRecurringFrequency: string
}

export type ChallengeFundRequest = {
  name: string
  planId: number
  periods: { period: number; amount: number }[]
}

export type LeaderboardEntry = {
  rank: number
  userId: number
  nickname: string
  netFunded: number
}

/** By rank. */
export type Leaderboard = { leaderboard: LeaderboardEntry[]; totalRegistered: number }
