import type { ServerNotification } from '@/api/types/content'
import type { LegacyBank, Transaction } from '@/api/types/money'
import type { UserProfile } from '@/api/types/people'
import type { ExternalWallet, VirtualCard } from '@/api/types/wire'

import type { Member, Plan } from './records'
import { addMonths, now, toMoneyText } from './values'

// Records as they begin, for what the server starts with and for what is made later.

type Person = Pick<
  UserProfile,
  'id' | 'firstName' | 'lastName' | 'email' | 'phone' | 'phoneCountryCode' | 'country' | 'dob'
> &
  Pick<Member, 'password' | 'pin'> & { referralCode?: string }

export const newMember = ({ password, pin, referralCode, ...person }: Person): Member => ({
  profile: {
    ...person,
    name: `${person.firstName} ${person.lastName}`.trim(),
    username: '',
    gender: '',
    informationSource: '',
    profilePicUrl: '',
    createdAt: now(),
    emailVerified: false,
    phoneNumberVerified: false,
    bvnVerified: false,
    canUseReferralCode: true,
    hasBuildWealth: false,
    hasPayDay: false,
    referralId: null,
    metadata: { idVerified: false },
    verification: { proofOfIdStatus: '' },
    account: {
      uuid: `account_${person.id}`,
      referral: {
        code: referralCode ?? `KOVA${person.id}`,
        signups: 0,
        invested: 0,
        isAffiliate: false,
      },
    },
  },
  password,
  pin,
  wallet: { id: person.id, balance: 0, interest: 0, interestEnabled: true },
  nextOfKin: null,
  investmentProfile: null,
  transactions: [],
  plans: [],
  notifications: [],
  externalWallets: [],
  bankAccounts: [],
  accountRequests: [],
  card: null,
  cardTransactions: [],
  cardRequests: [],
})

type TransactionStart = Pick<Transaction, 'id' | 'type'> & { amount: number } & Partial<
    Omit<Transaction, 'amount'>
  >

export const newTransaction = ({ amount, ...start }: TransactionStart): Transaction => ({
  uuid: `transaction_${start.id}`,
  status: 'successful',
  amount: toMoneyText(amount),
  description: '',
  source: 'Wallet',
  destination: '',
  reference: `KV-${start.id}`,
  isExternalCredit: false,
  transactionRate: 1500,
  createdAt: now(),
  ...start,
})

type NotificationStart = Pick<
  ServerNotification,
  'id' | 'type' | 'title' | 'targetType' | 'targetId'
> &
  Partial<ServerNotification>

export const newNotification = (start: NotificationStart): ServerNotification => ({
  content: '',
  buttonText: 'View',
  createdAt: now(),
  amount: 0,
  status: 'unread',
  ...start,
})

/** Null for a plan without an end: where the date is missing, the app announces a charge. */
export const maturityOf = (start: string, months: number) =>
  months > 0 ? addMonths(start, months) : null

type PlanStart = Pick<Plan, 'id' | 'name' | 'planType' | 'duration'> & Partial<Plan>

export const newPlan = ({ createdAt = now(), ...start }: PlanStart): Plan => ({
  type: 'normal',
  category: 'asset-class',
  assetType: 'Portfolio',
  pictureUrl: '',
  currentBalance: 0,
  totalFunded: 0,
  totalWithdrawn: 0,
  capitalGains: 0,
  returnPercent: 0,
  goalAmount: 0,
  maturityDate: maturityOf(createdAt, start.duration),
  createdAt,
  isClosed: false,
  isArchived: false,
  isRecurring: false,
  recurringAmount: 0,
  recurringFrequency: '',
  nextChargeDate: null,
  reinvest: false,
  returns: [],
  transactions: [],
  ...start,
})

export const newCard = ({ name }: UserProfile, id: string): VirtualCard => ({
  id,
  balance: 0,
  total_funded: 0,
  declined_transactions_count: 0,
  brand: 'visa',
  currency: 'usd',
  type: 'virtual',
  is_fundable: true,
  is_locked: false,
  is_unlockable: false,
  auto_fund_enabled: false,
  address: {
    billing_address: '1 Sample Street',
    billing_city: 'Dover',
    billing_country: 'United States',
    billing_zip_code: '19901',
    country_code: 'US',
  },
  security: {
    card_name: name,
    card_number: '4000001234561234',
    expiry_month: '09',
    expiry_year: '2029',
    cvv: '123',
    last_4: '1234',
  },
})

export const newExternalWallet = <Type extends ExternalWallet['wallet_type']>(
  ownerId: number,
  id: string,
  wallet_type: Type,
  details: ExternalWallet<Type>['details'],
  created_at = now(),
) =>
  ({
    id,
    owner_id: String(ownerId),
    wallet_type,
    status: 'active',
    created_at,
    details,
  }) as ExternalWallet<Type>

/** An account into which money for the member can be paid. */
export const newVirtualAccount = (
  { id, name }: UserProfile,
  walletId: string,
  currency: string,
  bank: Pick<LegacyBank, 'name' | 'code'>,
  account_number: string,
) =>
  newExternalWallet(id, walletId, 'virtual_account', {
    account_name: name,
    account_number,
    bank_name: bank.name,
    currency,
    routing_number: currency === 'usd' ? '021000000' : '',
    bank_code: bank.code,
    swift_code: currency === 'usd' ? 'BCNBUS00' : '',
    bank_address: '1 Sample Street, Dover, DE 19901',
    account_type: 'checking',
  })
