import { useVerification } from '@/api/account-hooks/useVerification'
import { getWalletLimit, type WithdrawalMethod } from '@/api/money/methods'
import { type CurrencyRate, useAllRates } from '@/api/money/rates'

type Level = {
  /** Of the limit's currency. */
  rate?: Partial<CurrencyRate>
  emailVerified: boolean
  idVerified: boolean
  limit?: number
}

/** The most that a user may move at once, in the currency of `limit`; nothing where all may go. */
export function getLimitByVerificationLevel({ rate, emailVerified, idVerified, limit }: Level) {
  const dollar = rate?.buyRate ?? 1
  if (!emailVerified) return 50 * dollar
  return idVerified ? limit : 100 * dollar
}

type Filter = Pick<WithdrawalMethod, 'currency' | 'walletType'>

/** `hasRate` is false until `verificationLimit` can be trusted. */
export function useTransactionLimit(
  methods: WithdrawalMethod | WithdrawalMethod[],
  filter: Filter,
) {
  const { rates } = useAllRates()
  const { emailVerified, idVerified } = useVerification()
  const rate = rates.find(({ symbol }) => symbol === filter.currency)
  const limit = getWalletLimit(methods, filter)

  return {
    limit,
    verificationLimit: getLimitByVerificationLevel({ rate, emailVerified, idVerified, limit }),
    hasRate: rate !== undefined,
  }
}
