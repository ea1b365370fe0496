/** By currency; others have none. */
export const ACCOUNT_ICONS: Partial<Record<string, string>> = {
  NGN: 'naira-account',
  USD: 'dollar-account',
}
