import type { AccountRequestParams } from '@/navigation/params'
import { formFile } from '@/platform/formFile'
import { countryDataMap } from '@/services/country-data/countries'
import { newApiClient } from '@/services/http'

/** Everything that was answered on the way to an account in dollars, as the server asks for it. */
export const getRequestVirtualAccountPayload = (answers: AccountRequestParams) => ({
  wallet_type: 'virtual_account',
  id_back: answers.backImage,
  id_front: answers.frontImage,
  bank_statement: answers.bankStatement,
  details: {
    account_designation: answers.accountDesignation,
    dob: answers.birthDate,
    document: {
      expiry_date: answers.expiryDate,
      issued_by: countryDataMap[answers.issuanceCountry?.toLowerCase() ?? '']?.nameEn,
      issued_country_code: answers.issuanceCountry,
      issued_date: answers.issuanceDate,
      number: answers.documentNumber,
      type: answers.code,
    },
    address: {
      city: answers.city,
      country: answers.userCountry,
      number: answers.houseNumber,
      state: answers.state,
      street: answers.street,
      zip: answers.zipCode,
    },
    employment_status: answers.employmentStatus,
    income_band: answers.incomeBand,
    occupation: answers.occupation,
    source_of_income: answers.sourceOfIncome,
  },
})

type Payload = ReturnType<typeof getRequestVirtualAccountPayload>

/** The server reads the parts in this order. */
export async function requestMultiCurrencyVirtualAccount(payload: Payload) {
  const form = new FormData()
  form.append('wallet_type', payload.wallet_type)
  await appendFile(form, 'id_back', payload.id_back)
  await appendFile(form, 'id_front', payload.id_front)
  await appendFile(form, 'bank_statement', payload.bank_statement)
  appendTexts(form, 'details', payload.details)

  return newApiClient.post('/external-wallet-requests', form, {
    headers: { 'Content-Type': 'multipart/form-data' },
  })
}

type PickedFile = { uri: string; name?: string; type?: string }

async function appendFile(form: FormData, field: string, file?: PickedFile) {
  if (!file) return
  const { uri, name = field, type } = file
  await formFile.append(form, field, { uri, name, type })
}

type Texts = { [name: string]: string | undefined | Texts }

/** `{ address: { city } }` becomes the part `details[address][city]`. */
function appendTexts(form: FormData, field: string, texts: Texts) {
  for (const [name, value] of Object.entries(texts)) {
    const part = `${field}[${name}]`
    if (typeof value === 'object') appendTexts(form, part, value)
    else form.append(part, value ?? '')
  }
}
