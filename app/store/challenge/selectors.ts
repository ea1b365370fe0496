import type { RootState } from '@/store/types'

/** The months of the challenge that was looked at last. */
export const getChallengeBreakdown = (state: RootState) => state.challenge.breakdown
