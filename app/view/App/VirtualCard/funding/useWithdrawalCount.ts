import { setHappyActionsCount, useGetHappyActionsCount } from '@/services/settings-store'
import { useRating } from '@/view/App/Wallet/rating/useRating'

const ENOUGH = 5

/** Counts a withdrawal from the card, and gives what asks for a rating after every fifth. */
export function useWithdrawalCount() {
  const { fund_virtual_card: count } = useGetHappyActionsCount()
  const { showRating } = useRating()

  return () => {
    if (count < ENOUGH) setHappyActionsCount('fund_virtual_card', count + 1)
    return () => {
      if (count + 1 < ENOUGH) return
      showRating()
      setHappyActionsCount('fund_virtual_card', 0)
    }
  }
}
