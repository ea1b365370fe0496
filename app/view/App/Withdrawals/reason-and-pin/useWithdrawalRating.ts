import { useRating } from '@/view/App/Wallet/rating/useRating'

import { HAPPY_PATH_WITHDRAWAL_REASONS } from './reasons'

/** Asks for a rating when the money goes to something good. */
export function useWithdrawalRating(reason: string) {
  const { showRating } = useRating()
  const isHappy = HAPPY_PATH_WITHDRAWAL_REASONS.includes(reason.toLowerCase())

  return {
    showWithdrawalRating: () => {
      if (isHappy) showRating()
    },
  }
}
