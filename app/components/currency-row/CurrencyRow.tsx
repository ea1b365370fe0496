import { isCryptoWallet } from '@/api/money/methods'
import { currencies } from '@/api/money/supported'
import type { FundingMethod } from '@/api/types/money'
import type { IconName } from '@/components/icons'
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
  const iconName = isCrypto
    ? 'crypto-funding'
    : (currencies[currency]?.flag ?? COIN_ICONS[currency])

  return (
    <OptionRow
      iconName={iconName}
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

const COIN_ICONS: Partial<Record<string, IconName>> = {
  USDT: 'usdt',
  USDC: 'usdc',
  BUSD: 'busd',
  DAI: 'dai',
}
