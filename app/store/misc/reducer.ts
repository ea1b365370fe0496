import { sliceReducer } from '@/store/slice-reducer'

import { MISC_ACTION_TYPES } from './types'

type MiscState = {
  /** The title of the introduction's video that was started last. */
  lastPlayedVideo: string | null
}

const initialState: MiscState = { lastPlayedVideo: null }

export const miscReducer = sliceReducer(initialState, {
  [MISC_ACTION_TYPES.SAVE_VIDEO]: (_, { payload }: { payload: MiscState }) => ({
    lastPlayedVideo: payload.lastPlayedVideo,
  }),
})
