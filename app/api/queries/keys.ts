/** First elements of the keys that changes of other records make stale. */
export const QUERY_KEYS = {
  user: 'user',
  wallet: 'wallet',
  walletStats: 'walletStats',
  plans: 'plans',
  infinitePlans: 'infinite-plans',
  planDetails: 'planDetails',
  notifications: 'infiniteNotifications',
  transactions: 'infiniteTransactions',
  transactionDetails: 'transactionDetails',
  accountNumbers: 'accountNumbers',
  joinedChallenges: 'joinedChallenges',
  bankAccounts: 'bankAccounts',
} as const
