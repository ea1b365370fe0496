export const MISC_ACTION_TYPES = {
  SAVE_VIDEO: 'misc/SAVE_VIDEO',
} as const
