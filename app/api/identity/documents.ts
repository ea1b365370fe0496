import { useMutation, useQuery } from '@tanstack/react-query'
import { useStore } from 'react-redux'

import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { withStatus } from '@/api/cache/withStatus'
import { getConfigSetting } from '@/api/newer/config'
import { path } from '@/api/path'
import { useDisplayMessage } from '@/api/queries/messages'
import { bodyOf } from '@/api/reply'
import type { IdentityTypeOption, PickedImage } from '@/api/types/identity'
import type { IdentityTypeRow } from '@/api/types/wire'
import { type FormFile, formFile } from '@/platform/formFile'
import { newApiClient } from '@/services/http'
import type { RootState } from '@/store/types'
import { selectAppUser, selectIDVerificationStatus } from '@/store/user/selectors'

import { createFileForm } from './files'
import { useProfileCall } from './useProfileCall'

type Photo = Pick<PickedImage, 'uri'>

type Identity = {
  /** The number of the document, or the BVN. */
  identifier: string
  /** In lower case. */
  country: string
  idImage?: Photo
}

const REVERIFY_KEY = 'reverify-identity'

/** What somebody proves changes their profile, and what they are asked for next. */
const reloadIdentity = () => Promise.all([reload(QUERY_KEYS.user)(), reload(REVERIFY_KEY)()])

/** Proves who the user is by a selfie, and by a document unless it is their BVN. */
export function useCreateIdentityMutation(type: string) {
  const { displayServerError } = useDisplayMessage()
  const sendForm = useSendForm(type === 'bvn' ? hasBvn : hasDocument)

  return useServerMutation({
    mutationKey: ['create-identity', type],
    mutationFn: ({ identifier, selfie, country, idImage }: Identity & { selfie: Photo }) =>
      sendForm('/identities', {
        identity_type: type,
        identifier,
        selfie: createFileForm(selfie.uri),
        country,
        id_image: idImage && createFileForm(idImage.uri),
      }),
    onSuccess: reloadIdentity,
    // The screens of documents have a look of their own for it.
    onError: (error) => {
      if (type === 'bvn') displayServerError(error, 'BVN Verification Failed')
    },
  })
}

export const useCreateBVNIdentity = () => useCreateIdentityMutation('bvn')

/** For somebody at the service to look at. */
export function useVerifyIdManuallyMutation() {
  const sendForm = useSendForm(hasDocument)

  return useMutation({
    mutationKey: ['create-identity', 'ID'],
    mutationFn: ({
      identityType,
      idImage,
      identifier,
      country,
    }: Identity & { identityType: string }) =>
      sendForm('/identities/manual', {
        identity_type: identityType,
        id_image: idImage && createFileForm(idImage.uri),
        identifier,
        country,
      }),
    onSuccess: reloadIdentity,
  })
}

const hasBvn = (state: RootState) => Boolean(selectAppUser(state).bvnVerified)
const hasDocument = (state: RootState) =>
  ['Verified', 'Pending'].includes(selectIDVerificationStatus(state))

/** `isAccepted` tells by the profile whether the server has what is sent. */
function useSendForm(isAccepted: (state: RootState) => boolean) {
  const store = useStore<RootState>()
  const call = useProfileCall()

  return async (address: string, parts: Record<string, FormFile | string | undefined>) => {
    const form = new FormData()
    // The server reads them in this order.
    for (const [field, part] of Object.entries(parts)) {
      if (typeof part === 'string') form.append(field, part)
      else if (part) await formFile.append(form, field, part)
    }

    const wasAccepted = isAccepted(store.getState())
    await call(
      () =>
        newApiClient.post(address, form, { headers: { 'Content-Type': 'multipart/form-data' } }),
      () => !wasAccepted && isAccepted(store.getState()),
    )
  }
}

/** Before somebody proves it anew. */
export const useResetIdentity = () =>
  useServerMutation({
    mutationKey: ['reset-identity'],
    mutationFn: (type: string) => newApiClient.patch('/identities/reset', { identity_type: type }),
    onSuccess: reloadIdentity,
  })

export const useReverifyIdentityCheck = (type: string) =>
  withStatus(
    useQuery({
      queryKey: [REVERIFY_KEY],
      queryFn: async () =>
        bodyOf(
          await newApiClient.get<{ should_reverify: boolean }>(path`/identities/${type}/reverify`),
        ),
      select: ({ should_reverify }) => ({ shouldReverify: should_reverify }),
    }),
  )

/** The documents that each country accepts. */
export function useGetIdentityTypes() {
  const query = useQuery({
    queryKey: ['identity-types'],
    queryFn: () => getConfigSetting('identity_type'),
    select: groupByCountry,
  })
  return { ...withStatus(query), ...(query.data ?? NO_TYPES) }
}

function groupByCountry(rows: IdentityTypeRow[]) {
  // The server must learn which document is sent, and from where.
  const identityTypes = rows.filter(({ code, country }) => code && country).map(toIdentityType)
  const identityTypesByCountry: Record<string, IdentityTypeOption[] | undefined> = {}
  for (const type of identityTypes) (identityTypesByCountry[type.countryCode] ??= []).push(type)
  return {
    identityTypes,
    identityTypesByCountry,
    /** Each country once. */
    identityTypesByCountryMap: Object.values(identityTypesByCountry).flatMap((types) =>
      (types ?? []).slice(0, 1).map(({ country, countryCode }) => ({ country, countryCode })),
    ),
  }
}

const toIdentityType = ({ name, code, country_name, country }: IdentityTypeRow) => ({
  name,
  code,
  country: country_name,
  countryCode: country,
})

const NO_TYPES = groupByCountry([])
