import { useVirtualAccountRequest } from '@/api/money/virtual-accounts/hooks'
import type { AccountAnswers } from '@/api/types/identity'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'
import { saveRequestDetails } from '@/store/virtual-account/actions'
import { initialState } from '@/store/virtual-account/reducer'

/** The answers so far, from which a later request starts. They show to nobody but who gave them. */
export function useSaveDocumentLocally() {
  const dispatch = useAppDispatch()
  const { id } = useAppSelector(selectAppUser)
  const saved = useAppSelector((state) => state.virtualAccount.requestDetails)
  const requestDetails = saved.ownerId === id ? saved : initialState.requestDetails

  return {
    requestDetails,
    saveDocument: (answers: Partial<AccountAnswers>) => {
      dispatch(saveRequestDetails({ ...requestDetails, ...answers, ownerId: id }))
    },
  }
}

/** What the user has sent with the last request, as far as it has loaded; "" for the rest. */
export function useLastAnswers(): AccountAnswers {
  const { virtualAccountRequest } = useVirtualAccountRequest()
  const person = virtualAccountRequest?.details?.KYCInformation
  const { document, address } = person ?? {}

  return {
    documentNumber: document?.number ?? '',
    issuanceCountry: document?.issuedCountryCode ?? '',
    issuanceDate: document?.issuedDate ?? '',
    expiryDate: document?.expirationDate ?? '',
    userCountry: address?.countryOfResidence ?? '',
    state: address?.state ?? '',
    city: address?.city ?? '',
    street: address?.street ?? '',
    houseNumber: address?.number ?? '',
    zipCode: address?.zip ?? '',
    birthDate: person?.birthDate ?? '',
    incomeBand: person?.incomeBand ?? '',
    occupation: person?.occupation ?? '',
    nationality: person?.nationality ?? '',
    sourceOfIncome: person?.sourceOfIncome ?? '',
    employmentStatus: person?.employmentStatus ?? '',
    accountDesignation: person?.accountDesignation ?? '',
  }
}
