import { MasterCardIcon, VerveIcon, VisaIcon } from '@/components/icons'

const BRANDS = { mastercard: MasterCardIcon, verve: VerveIcon, visa: VisaIcon }

/** The logo of a card's brand; that of Mastercard for any other. */
export function getCardType(brand: string, size = 40) {
  const name = brand.toLowerCase()
  const Logo = name in BRANDS ? BRANDS[name as keyof typeof BRANDS] : MasterCardIcon
  return <Logo width={size} height={size} />
}
