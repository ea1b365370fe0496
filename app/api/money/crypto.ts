import { useQuery } from '@tanstack/react-query'

import { withStatus } from '@/api/cache/withStatus'
import { bodyOf, demand } from '@/api/reply'
import type { ExternalWallet } from '@/api/types/wire'

import { toServerCurrency } from './currency-code'
import { createExternalWallet } from './external-wallets'

const CRYPTO_QUERY_KEYS = { newCryptoWallet: 'new-crypto-wallet' }

type Coin = { currency: string; network: string }

async function newCryptoWallet({ currency, network }: Coin) {
  const wallet = await createExternalWallet({
    wallet_type: 'crypto_wallet',
    metadata: { currency: toServerCurrency(currency), network },
  })
  demand(bodyOf({ data: wallet }).details?.wallet_address)
  return wallet
}

const toDepositWallet = ({ details }: ExternalWallet<'crypto_wallet'>) => ({
  address: details.wallet_address,
  currency: details.currency,
  network: details.network,
})

export type CryptoDepositWallet = ReturnType<typeof toDepositWallet>

/** Where to send a coin on one network; coins sent to the address of another are lost. */
export const useNewCryptoWallet = (coin: Coin) =>
  withStatus(
    useQuery({
      queryKey: [CRYPTO_QUERY_KEYS.newCryptoWallet, coin.currency, coin.network],
      queryFn: () => newCryptoWallet(coin),
      select: toDepositWallet,
      // The server makes a wallet for whoever asks, so only the user asks again.
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    }),
  )
