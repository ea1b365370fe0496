import type { LegacyBankAccount } from '@/api/types/money'
import type { BankVerificationRow } from '@/api/types/wire'

import { BANKS } from '../catalogues'
import {
  createRoutes,
  filledText,
  idOf,
  number,
  oneOf,
  optional,
  readBody,
  record,
  text,
  upload,
  type Call,
} from '../http'
import { refuse } from '../refuse'
import { findCurrency } from '../rules/money'
import {
  externalWalletsOf,
  openCryptoWallet,
  openVirtualAccount,
  saveBankAccount,
  savePhone,
} from '../rules/payout-accounts'
import { findById, newId, store } from '../store'
import { isSame, now } from '../values'

export const payoutAccounts = createRoutes()

payoutAccounts.get('/api/v1/banks', (call) =>
  call.json(BANKS.map(({ code, name }) => ({ code, name }))),
)

// What is paid from or to

const walletType = oneOf('bank_account', 'card', 'crypto_wallet', 'mobile_money', 'virtual_account')

payoutAccounts.get('/api/v1/external-wallets', (call) => {
  const type = walletType(call.req.query('wallet_type'), 'wallet_type')
  const currency = call.req.query('currency')
  const wallets = externalWalletsOf(call.get('caller'), type).filter(
    ({ details }) => !currency || ('currency' in details && isSame(details.currency, currency)),
  )
  return call.json(wallets)
})

payoutAccounts.post('/api/v1/external-wallets', (call) => {
  const caller = call.get('caller')
  const readMetadata = <F extends Parameters<typeof record>[0]>(fields: F) =>
    readBody(call, { metadata: record(fields) }).metadata
  const { wallet_type } = readBody(call, { wallet_type: walletType })

  switch (wallet_type) {
    case 'bank_account':
      return call.json(saveBankAccount(caller, readMetadata({ token: filledText })))
    case 'mobile_money': {
      const fields = {
        currency: filledText,
        name: text,
        network: filledText,
        phone_number: filledText,
      }
      return call.json(savePhone(caller, readMetadata(fields)))
    }
    case 'crypto_wallet': {
      const fields = { currency: filledText, network: filledText }
      return call.json(openCryptoWallet(caller, readMetadata(fields)))
    }
    case 'virtual_account': {
      const { symbol } = findCurrency(readMetadata({ currency: filledText }).currency)
      return call.json(openVirtualAccount(caller, symbol))
    }
    case 'card':
      return refuse('A card is saved when it pays')
  }
})

payoutAccounts.post('/api/v1/external-wallets/verify', (call) => {
  const { details } = readBody(call, {
    wallet_type: oneOf('bank_account'),
    details: record({ account_number: filledText, bank_code: filledText }),
  })
  const { account_number, bank_code } = details
  const bank = BANKS.find(({ code }) => code === bank_code) ?? refuse('There is no such bank')
  if (account_number.startsWith('403')) refuse('This account is not in your name', 403)
  if (account_number.startsWith('422')) refuse('There is no such account', 422)

  const check: BankVerificationRow = {
    token: `bank_account_${newId()}`,
    details: {
      account_name: call.get('caller').profile.name,
      account_number,
      bank_code,
      bank_name: bank.name,
      bank_id: String(bank.id),
    },
  }
  const memberId = call.get('caller').profile.id
  store.checkedBankAccounts.set(check.token, { memberId, details: check.details })
  return call.json(check)
})

payoutAccounts.delete('/api/v1/external-wallets/:id', (call) => {
  const caller = call.get('caller')
  const wallet = findById(caller.externalWallets, call.req.param('id'))
  caller.externalWallets = caller.externalWallets.filter((each) => each !== wallet)
  return call.json({})
})

// Accounts in a foreign currency

payoutAccounts.get('/api/v1/external-wallet-requests/recent', (call) =>
  call.json(call.get('caller').accountRequests[0] ?? null),
)

payoutAccounts.post('/api/v1/external-wallet-requests', (call) => {
  const { accountRequests } = call.get('caller')
  const form = readBody(call, {
    wallet_type: oneOf('virtual_account'),
    id_back: optional(upload),
    id_front: upload,
    bank_statement: upload,
    'details[account_designation]': text,
    'details[dob]': text,
    'details[document][expiry_date]': text,
    'details[document][issued_country_code]': text,
    'details[document][issued_date]': text,
    'details[document][number]': text,
    'details[address][city]': text,
    'details[address][country]': text,
    'details[address][number]': text,
    'details[address][state]': text,
    'details[address][street]': text,
    'details[address][zip]': text,
    'details[employment_status]': text,
    'details[income_band]': text,
    'details[occupation]': text,
    'details[source_of_income]': text,
  })
  if (accountRequests.some(({ request_status }) => request_status === 'pending')) {
    refuse('Your last request is still being reviewed')
  }
  accountRequests.unshift({
    id: `account_request_${newId()}`,
    wallet_type: form.wallet_type,
    request_status: 'pending',
    details: {
      KYCInformation: {
        birthDate: form['details[dob]'],
        incomeBand: form['details[income_band]'],
        occupation: form['details[occupation]'],
        nationality: '',
        sourceOfIncome: form['details[source_of_income]'],
        employmentStatus: form['details[employment_status]'],
        accountDesignation: form['details[account_designation]'],
        document: {
          number: form['details[document][number]'],
          issuedCountryCode: form['details[document][issued_country_code]'],
          issuedDate: form['details[document][issued_date]'],
          expirationDate: form['details[document][expiry_date]'],
        },
        address: {
          countryOfResidence: form['details[address][country]'],
          state: form['details[address][state]'],
          city: form['details[address][city]'],
          street: form['details[address][street]'],
          number: form['details[address][number]'],
          zip: form['details[address][zip]'],
        },
      },
    },
  })
  return call.json({})
})

// Accounts of the older API

payoutAccounts.get('/api/v2/nubans', (call) => call.json({ data: {} }))

payoutAccounts.post('/api/v2/nubans/generate', (call) => call.json({}))

payoutAccounts.get('/api/v2/bank-accounts/get-banks', (call) => call.json({ banks: BANKS }))

payoutAccounts.get('/api/v2/bank-accounts/user-accounts', (call) =>
  call.json({ accounts: call.get('caller').bankAccounts }),
)

payoutAccounts.post('/api/v2/bank-accounts/resolve', (call) =>
  call.json({ data: { data: readBankAccount(call) } }),
)

payoutAccounts.post('/api/v2/bank-accounts/create-account', (call) => {
  call.get('caller').bankAccounts.unshift(readBankAccount(call))
  return call.json({})
})

function readBankAccount(call: Call): LegacyBankAccount {
  const { accountNumber, bankId } = readBody(call, { accountNumber: filledText, bankId: number })
  const bank = findById(BANKS, bankId)
  return {
    id: newId(),
    bankId,
    accountName: call.get('caller').profile.name,
    accountNumber,
    bankName: bank.name,
    bank,
    createdAt: now(),
  }
}

payoutAccounts.delete('/api/v2/bank-accounts/bank-account/:id', (call) => {
  const caller = call.get('caller')
  const account = findById(caller.bankAccounts, idOf(call))
  caller.bankAccounts = caller.bankAccounts.filter((each) => each !== account)
  return call.json({})
})
