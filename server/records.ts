import type { ChallengeFundRequest } from '@/api/types/challenges'
import type { ServerNotification } from '@/api/types/content'
import type { LegacyBankAccount, Transaction } from '@/api/types/money'
import type { NextOfKinInfo, UserProfile } from '@/api/types/people'
import type { GiftedPlan, GiftPlanRequest, InvestmentProfile, UserPlan } from '@/api/types/plans'
import type {
  AccountRequest,
  BankVerificationRow,
  CardRequest,
  CardTransactionItem,
  ExternalWallet,
  TransactionRequest,
  VirtualCard,
} from '@/api/types/wire'

// What the server holds. Lists of a member are newest first, but for `externalWallets`. An address
// within a record begins with the text "{origin}", for which replies hold the address under which
// the server was called.

export type State = {
  members: Map<number, Member>
  /** Counts up through all kinds of records. */
  lastId: number
  gifts: Gift[]
  challengers: Challenger[]
  /** By the `reference` of their transaction. */
  fundings: Map<string, Funding>
  /** The numbers that wait for their code, by the token that was given out for it. */
  phoneChecks: Map<string, string>
  /** Numbers that somebody may sign up with. */
  confirmedPhones: Set<string>
  /** Bank accounts that may be saved, by token. */
  checkedBankAccounts: Map<string, { memberId: number; details: BankVerificationRow['details'] }>
}

export type Member = {
  /** Accounts have an id here, always. */
  profile: UserProfile & { account: { uuid: string } }
  password: string
  pin: string
  wallet: { id: number; balance: number; interest: number; interestEnabled: boolean }
  /** A phone number that waits for its code. */
  requestedPhone?: string
  /** The review of an identity document ends with a refusal. */
  willDeclineId?: boolean
  nextOfKin: NextOfKinInfo | null
  investmentProfile: InvestmentProfile | null
  transactions: Transaction[]
  /** Deleted ones and past cycles included. */
  plans: Plan[]
  notifications: ServerNotification[]
  externalWallets: ExternalWallet[]
  bankAccounts: LegacyBankAccount[]
  accountRequests: AccountRequest[]
  card: VirtualCard | null
  cardTransactions: CardTransactionItem[]
  cardRequests: CardRequest[]
}

export type Plan = Omit<UserPlan, 'history'> & {
  currentBalance: number
  totalFunded: number
  totalWithdrawn: number
  capitalGains: number
  /** Set on a past cycle: the plan that went on. */
  cycleOf?: number
}

/** It names both sides itself, since it outlives their accounts. */
export type Gift = GiftedPlan & Pick<GiftPlanRequest, 'name' | 'duration' | 'assetClassId'>

export type Challenger = {
  userId: number
  nickname: string
  /** What has been paid, and for which month. */
  months: ChallengeFundRequest['periods']
}

/** Money that is on its way into a wallet. */
export type Funding = {
  request: TransactionRequest
  /** Where it comes from. */
  source: string
  /** In the currency of the request. */
  localAmount: number
  /** What was pressed on the pay page. */
  choice: 'pending' | 'successful' | 'failed'
}
