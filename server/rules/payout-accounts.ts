import type { WalletType } from '@/api/types/money'
import type { ExternalWallet, ExternalWalletForm } from '@/api/types/wire'

import { BEACON_BANK, CONFIG } from '../catalogues'
import { newExternalWallet, newVirtualAccount } from '../new-records'
import type { Member } from '../records'
import { refuse } from '../refuse'
import { newId, store } from '../store'
import { isSame } from '../values'

type Metadata<Type extends WalletType> = Extract<
  ExternalWalletForm,
  { wallet_type: Type }
>['metadata']

export const externalWalletsOf = <Type extends WalletType>(
  { externalWallets }: Member,
  type: Type,
) => externalWallets.filter(({ wallet_type }) => wallet_type === type) as ExternalWallet<Type>[]

export function addExternalWallet<Type extends WalletType>(
  { profile, externalWallets }: Member,
  type: Type,
  details: ExternalWallet<Type>['details'],
) {
  const wallet = newExternalWallet(profile.id, `wallet_${newId()}`, type, details)
  externalWallets.push(wallet as ExternalWallet)
  return wallet
}

export function saveBankAccount(member: Member, { token }: Metadata<'bank_account'>) {
  const check = store.checkedBankAccounts.get(token)
  if (check?.memberId !== member.profile.id) refuse('Check the account number first')
  const { account_number, account_name, bank_name } = check.details
  return addExternalWallet(member, 'bank_account', { account_number, account_name, bank_name })
}

export function savePhone(member: Member, metadata: Metadata<'mobile_money'>) {
  const { name, network, phone_number } = metadata
  const { network_name = '' } = findNetwork('mobile_money', metadata)
  return addExternalWallet(member, 'mobile_money', { phone_number, network, network_name, name })
}

/** One address for each coin and network. */
export function openCryptoWallet(member: Member, metadata: Metadata<'crypto_wallet'>) {
  if (!member.profile.metadata.idVerified) refuse('Only verified users can deposit crypto', 403)
  findNetwork('crypto_wallet', metadata)
  const { currency, network } = metadata
  const existing = externalWalletsOf(member, 'crypto_wallet').find(
    ({ details }) => isSame(details.currency, currency) && details.network === network,
  )
  if (existing) return existing

  const wallet_address = `0x${String(newId()).padStart(40, '0')}`
  return addExternalWallet(member, 'crypto_wallet', { wallet_address, currency, network })
}

/** One for each currency. */
export function openVirtualAccount(member: Member, currency: string) {
  const existing = externalWalletsOf(member, 'virtual_account').find(({ details }) =>
    isSame(details.currency, currency),
  )
  if (existing) return existing

  const id = newId()
  const accountNumber = `99${String(id).padStart(8, '0')}`
  const account = newVirtualAccount(
    member.profile,
    `wallet_${id}`,
    currency,
    BEACON_BANK,
    accountNumber,
  )
  member.externalWallets.push(account)
  return account
}

/** Refuses a network that does not carry the currency: money sent there would be lost. */
const findNetwork = (
  type: 'crypto_wallet' | 'mobile_money',
  { currency, network }: { currency: string; network: string },
) =>
  CONFIG.funding_method.find(
    (row) => row.wallet_type === type && isSame(row.currency, currency) && row.network === network,
  ) ?? refuse(`${network} does not carry ${currency}`)
