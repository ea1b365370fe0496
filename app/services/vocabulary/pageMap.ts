/** Where a tap on a notification leads; `paramName` takes the id of its target. */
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
