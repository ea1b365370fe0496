import { useEffect } from 'react'

import { path } from '@/api/path'
import { setUserProperties } from '@/services/analytics'
import { apiClient } from '@/services/http'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import {
  selectAppUser,
  selectIDVerificationStatus,
  selectIDVerified,
  selectItemsVerified,
} from '@/store/user/selectors'
import { generateOTP } from '@/store/user/thunks'
import { USER_ACTION_TYPES } from '@/store/user/types'

const ITEMS_TO_VERIFY = 2

/** How far the user is verified. The BVN does not count among the items. */
export function useVerification() {
  const dispatch = useAppDispatch()
  const { emailVerified, bvnVerified } = useAppSelector(selectAppUser)
  const idVerified = useAppSelector(selectIDVerified)
  const idVerifiedStatus = useAppSelector(selectIDVerificationStatus)
  const itemsVerified = useAppSelector(selectItemsVerified)

  useEffect(() => setUserProperties({ id_verified: idVerified }), [idVerified])

  return {
    emailVerified: Boolean(emailVerified),
    idVerified,
    idVerifiedStatus,
    bvnVerified: Boolean(bvnVerified),
    itemsVerified,
    itemsToVerify: ITEMS_TO_VERIFY,
    fullyVerified: itemsVerified === ITEMS_TO_VERIFY,
    handleSubmitId: async (userId: number | string, documents: object) => {
      await apiClient.post(path`/users/${userId}/documents`, documents)
      dispatch({ type: USER_ACTION_TYPES.UPLOAD_DOCUMENT_IMAGE })
    },
    handleVerifyEmail: (email: string, phone?: string) => dispatch(generateOTP(email, phone)),
  }
}
