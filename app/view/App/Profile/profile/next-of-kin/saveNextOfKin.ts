import type { NextOfKinForm } from '@/api/types/people'
import type { AppThunk, ThunkResult } from '@/store/types'
import {
  addNextOfKinDispatcher,
  getNextOfKinDispatcher,
  updateNextOfKinDispatcher,
} from '@/store/user/thunks'

/** Updates the record, or creates the first one. */
export const saveNextOfKin =
  (form: NextOfKinForm): AppThunk<ThunkResult> =>
  async (dispatch, getState) => {
    const getHeld = () => getState().user.nextOfKin
    if (!getHeld()) {
      // There may be one all the same: its load, or the answer to an earlier save, may have failed.
      const load = await dispatch(getNextOfKinDispatcher())
      if (load.requestStatus === 'failed') return load
    }
    const held = getHeld()
    return dispatch(held ? updateNextOfKinDispatcher(held.id, form) : addNextOfKinDispatcher(form))
  }
