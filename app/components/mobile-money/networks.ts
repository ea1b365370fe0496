import { isMomoWallet } from '@/api/money/methods'
import type { FundingMethod } from '@/api/types/money'

type Method = Pick<FundingMethod, 'walletType' | 'currency' | 'network' | 'networkName'>

/** The mobile-money networks of a currency. */
export const networksOf = (methods: Method[], currency: string) =>
  methods
    .filter((method) => isMomoWallet(method) && method.currency === currency)
    .map(({ network = '', networkName = '' }) => ({ network, networkName }))
