import type { SavedCard } from '@/api/types/money'

/** "09/2029"; nothing unless both are known. */
export const cardExpiry = ({ expiryMonth, expiryYear }: SavedCard, separator = '/') =>
  expiryMonth && expiryYear ? expiryMonth + separator + expiryYear : undefined
