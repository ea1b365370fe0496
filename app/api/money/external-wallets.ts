import { statusOf } from '@/api/cache/statusOf'
import { path } from '@/api/path'
import { listOf } from '@/api/reply'
import type { WalletType } from '@/api/types/money'
import type {
  ExternalWallet,
  ExternalWalletForm,
  ExternalWalletRow,
  WithGaps,
} from '@/api/types/wire'
import { newApiClient } from '@/services/http'

// Bank accounts, cards, phones and crypto addresses are all saved as external wallets. Their lists are
// loaded anew after a failure too: it may be that only the answer got lost.

export async function getExternalWallets<Type extends WalletType>(
  wallet_type: Type,
  currency?: string,
) {
  const reply = await newApiClient.get<WithGaps<ExternalWalletRow<Type>, 'details'>[]>(
    '/external-wallets',
    {
      params: { wallet_type, currency },
    },
  )
  // One without details can still be removed, one without its id can be neither used nor removed.
  return listOf(reply)
    .filter(({ id }) => id)
    .map((wallet) => ({ ...wallet, details: wallet.details ?? {} }))
}

export async function createExternalWallet<Form extends ExternalWalletForm>(form: Form) {
  const { data } = await newApiClient.post<ExternalWallet<Form['wallet_type']>>(
    '/external-wallets',
    form,
  )
  return data
}

export async function deleteExternalWallet(id: string) {
  try {
    await newApiClient.delete(path`/external-wallets/${id}`)
  } catch (error) {
    // Gone already: the answer to the last try may have got lost.
    if (statusOf(error) !== 404) throw error
  }
}
