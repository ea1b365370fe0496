import { Icon } from '@/components/icons'
import { brands } from '@/components/icons/money'

/** The logo of a card's brand; that of Mastercard for any other. */
export function getCardType(brand: string, size = 40) {
  const name = brand.toLowerCase()
  return <Icon name={Object.hasOwn(brands, name) ? name : 'mastercard'} size={size} />
}
