import { useVerification } from '@/api/account-hooks/useVerification'
import { useUser } from '@/api/queries/user'
import { AppConstants } from '@/services/config'

import { type CurrencyRate, useNeededRate } from './rates'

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
  if (!emailVerified) return AppConstants.LIMIT_WITHOUT_EMAIL * dollar
  return idVerified ? limit : AppConstants.LIMIT_WITHOUT_ID * dollar
}

/** Takes the limit of a method down to that of the user, which holds once the `queries` have loaded. */
export function useTransactionLimit(currency: string) {
  const { rate, ...rateQuery } = useNeededRate(currency)
  const userQuery = useUser()
  const { emailVerified, idVerified } = useVerification()

  return {
    queries: [rateQuery, userQuery],
    limitFor: (limit?: number) =>
      getLimitByVerificationLevel({ rate, emailVerified, idVerified, limit }),
  }
}
