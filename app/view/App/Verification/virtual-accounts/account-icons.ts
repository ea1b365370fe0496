import type { IconName } from '@/components/icons'

/** By currency; others have none. */
export const ACCOUNT_ICONS: Partial<Record<string, IconName>> = {
  NGN: 'naira-account',
  USD: 'dollar-account',
}
