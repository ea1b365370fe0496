import { isCryptoWallet } from '@/api/money/methods'
import type { FundingMethod } from '@/api/types/money'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

import { CURRENCY_ICON_NAMES } from './icon-names'

type Props = Pick<FundingMethod, 'currency' | 'currencyTitle' | 'currencySymbol' | 'walletType'> & {
  /** One that is closed for now answers a press with a notice, so it can still be pressed. */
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
    <Touchable onPress={onPress}>
      <Box flexDirection="row" alignItems="center" gap="m" py="m">
        <Box opacity={isEnabled ? 1 : 0.4}>
          <Icon name={CURRENCY_ICON_NAMES[isCrypto ? 'crypto' : currency] ?? ''} size={40} />
        </Box>
        <Text
          variant="body-17-regular"
          color={isEnabled ? 'neutral-dark-mode' : 'soft-tect'}
          textTransform="capitalize"
          numberOfLines={1}
          flex={1}
        >
          {currencyTitle}{' '}
          <Text
            variant={isCrypto ? 'label-10' : 'body-17-regular'}
            color={isCrypto || !isEnabled ? 'soft-tect' : 'neutral-dark-mode'}
          >
            ({currencySymbol})
          </Text>
        </Text>
        {isEnabled && <Icon name="arrow-right" size={14} color={colors.offWhite0004} />}
      </Box>
    </Touchable>
  )
}
