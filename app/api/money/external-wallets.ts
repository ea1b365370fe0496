import { statusOf } from '@/api/cache/statusOf'
import { path } from '@/api/path'
import { listOf } from '@/api/reply'
import type { WalletType } from '@/api/types/money'
import type { ExternalWallet, ExternalWalletForm } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

// Bank accounts, cards, phones and crypto addresses are all saved as external wallets. Their lists are
// loaded anew after a failure too: it may be that only the answer got lost.

export const getExternalWallets = async <Type extends WalletType>(
  wallet_type: Type,
  currency?: string,
) =>
  listOf(
    await newApiClient.get<ExternalWallet<Type>[]>('/external-wallets', {
      params: { wallet_type, currency },
    }),
  )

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
