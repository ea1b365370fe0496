import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'
import { saveRequestDetails } from '@/store/virtual-account/actions'
import { initialState, type VirtualAccountRequestForm } from '@/store/virtual-account/reducer'

/** The answers so far, from which a later request starts. They show to nobody but who gave them. */
export function useSaveDocumentLocally() {
  const dispatch = useAppDispatch()
  const { id } = useAppSelector(selectAppUser)
  const saved = useAppSelector((state) => state.virtualAccount.requestDetails)
  const requestDetails = saved.ownerId === id ? saved : initialState.requestDetails

  return {
    requestDetails,
    saveDocument: (answers: Partial<VirtualAccountRequestForm>) => {
      dispatch(saveRequestDetails({ ...requestDetails, ...answers, ownerId: id }))
    },
  }
}
