import type { AppDispatch, RootState } from '@/store/types'

import { MISC_ACTION_TYPES } from './types'

export const saveVideo = (lastPlayedVideo: string) => (dispatch: AppDispatch) => {
  dispatch({ type: MISC_ACTION_TYPES.SAVE_VIDEO, payload: { lastPlayedVideo } })
}

/** Its title. */
export const getLastPlayedVideoId = (state: RootState) => state.misc.lastPlayedVideo
