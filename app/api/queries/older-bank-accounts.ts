import { useQuery } from '@tanstack/react-query'

import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { withStatus } from '@/api/cache/withStatus'
import { findBank, resolveBank } from '@/api/older/banks'
import { fetchUserBankAccounts } from '@/api/older/transactions'
import type { LegacyBankAccount } from '@/api/types/money'
import { setUserProperties } from '@/services/analytics'

async function loadBankAccounts({ signal }: { signal: AbortSignal }) {
  const accounts = await fetchUserBankAccounts()
  // Not after signing out: it would count as the next person's.
  if (!signal.aborted) setUserProperties({ has_bank_account: accounts.length > 0 })
  return accounts
}

const NO_ACCOUNTS: LegacyBankAccount[] = []

export function useUserBankAccounts() {
  const query = useQuery({ queryKey: [QUERY_KEYS.bankAccounts], queryFn: loadBankAccounts })
  return { ...withStatus(query), bankAccounts: query.data ?? NO_ACCOUNTS }
}

/** Saves an account, once the bank knows it. */
export const useResolveBankAccount = () =>
  useServerMutation({
    mutationKey: ['resolvebank'],
    mutationFn: resolveBank,
    onSuccess: reload(QUERY_KEYS.bankAccounts),
  })

/** Looks for the owner of an account. */
export const useFindBankAccount = () =>
  useServerMutation({ mutationKey: ['findBank'], mutationFn: findBank })
