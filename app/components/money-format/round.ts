/** To the nearest value; one halfway between two goes up, also below zero. */
export function round(value: number, decimals = 2) {
  const factor = 10 ** decimals
  return Math.round(value * factor) / factor
}

/** Down to the next value, but 0.29 stays 0.29, although its double times 100 lies below 29. */
export function roundCurrency(value: number, decimals = 2) {
  const factor = 10 ** decimals
  const precision = 10 ** 15
  return Math.floor((factor * Math.round(value * precision)) / precision) / factor
}

export const formatPercentage = (value: number) => `${value}%`
