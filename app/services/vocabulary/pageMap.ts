/**
 * The places that notifications name; `paramName` takes the id of their target. The inbox finds its own
 * way there: a new kind of notification goes into `useNotificationTarget`.
 */
export const pageMap = {
  Wallet: { stack: 'FutureWalletStack', screen: 'WalletScreen' },
  Transaction: {
    stack: 'TransactionsStack',
    screen: 'TransactionDetails',
    paramName: 'transactionId',
  },
  // One screen, no stack: it takes the parameter itself.
  GiftPlan: { stack: 'AcceptDeclineStack', screen: 'AcceptDecline', paramName: 'planId' },
} as const
