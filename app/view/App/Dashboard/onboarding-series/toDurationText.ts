/** Minutes and seconds, such as "3:5" for 185 seconds. */
export const toDurationText = (seconds?: number | null) =>
  seconds ? `${Math.floor(seconds / 60)}:${seconds % 60}` : ''
