/** Leaves the last digits of an account, a card or a phone. */
export const maskBeneficiary = (number: string) => `•••• ${number.slice(-4)}`
