import { isCryptoWallet } from '@/api/money/methods'
import type { FundingMethod } from '@/api/types/money'
import { OptionRow } from '@/components/option-row/OptionRow'
import { Text } from '@/components/primitives'

type Props = Pick<FundingMethod, 'currency' | 'currencyTitle' | 'currencySymbol' | 'walletType'> & {
  isEnabled?: boolean
  onPress: () => void
}

/** A currency to choose, or all coins. */
export function CurrencyRow({
  currency,
  currencyTitle,
  currencySymbol,
  walletType,
  isEnabled = true,
  onPress,
}: Props) {
  const isCrypto = isCryptoWallet({ walletType })

  return (
    <OptionRow
      iconName={ICON_NAMES[isCrypto ? 'crypto' : currency] ?? ''}
      name={
        <Text
          variant="body-17-regular"
          color={isEnabled ? 'neutral-dark-mode' : 'soft-tect'}
          textTransform="capitalize"
        >
          {currencyTitle}{' '}
          <Text
            variant={isCrypto ? 'label-10' : 'body-17-regular'}
            color={isCrypto || !isEnabled ? 'soft-tect' : 'neutral-dark-mode'}
          >
            ({currencySymbol})
          </Text>
        </Text>
      }
      isOpen={isEnabled}
      onPress={onPress}
    />
  )
}

/** Flags and coins. */
const ICON_NAMES: Partial<Record<string, string>> = {
  NGN: 'nigeria',
  GHS: 'ghana',
  KES: 'kenya',
  UGX: 'uganda',
  USD: 'united-states',
  crypto: 'crypto-funding',
  USDT: 'usdt',
  USDC: 'usdc',
  BUSD: 'busd',
  DAI: 'dai',
  EUR: 'euros',
  GBP: 'united-kingdom',
}
