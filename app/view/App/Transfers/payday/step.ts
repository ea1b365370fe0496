type Step = {
  nickname: string
  dayOfMonth: number
  /** Midnight of that day in the current month, also where it has passed. */
  nextChargeDate: string
}

/** As text, since it travels in a route. */
export function toStep(nickname: string, dayOfMonth: number) {
  const today = new Date()
  const nextCharge = new Date(today.getFullYear(), today.getMonth(), dayOfMonth)
  return JSON.stringify({ nickname, dayOfMonth, nextChargeDate: nextCharge.toISOString() })
}

export const readStep = (payload: string): Step => JSON.parse(payload)
