import { Icon, serverIcon } from '@/components/icons'
import { brands } from '@/components/icons/money'

/** The logo of a card's brand; that of Mastercard for any other. */
export function getCardType(brand: string, size = 40) {
  const isKnown = Object.hasOwn(brands, brand.toLowerCase())
  return <Icon name={isKnown ? serverIcon(brand) : 'mastercard'} size={size} />
}
