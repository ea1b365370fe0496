import * as StoreReview from 'expo-store-review'

export const review = {
  /** All systems that run this app know the prompt; whether it can show, the request finds out. */
  isAvailable: () => true,
  /** Resolves with false where the store is missing. Rejects when the prompt fails. */
  request: async () => {
    if (!(await StoreReview.isAvailableAsync())) return false
    await StoreReview.requestReview()
    return true
  },
}
