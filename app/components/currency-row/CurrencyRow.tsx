import { isCryptoWallet } from '@/api/money/methods'
import type { FundingMethod } from '@/api/types/money'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

import { CURRENCY_ICON_NAMES } from './icon-names'

type Props = { item: FundingMethod; handlePress: (item: FundingMethod) => void }

/** One that is closed for now answers a press with a notice, so it can still be pressed. */
export function CurrencyRow({ item, handlePress }: Props) {
  const { currency, currencyTitle, currencySymbol, isEnabled } = item
  const isCrypto = isCryptoWallet(item)

  return (
    <Touchable onPress={() => handlePress(item)}>
      <Box flexDirection="row" alignItems="center" gap="m" py="m">
        <Box opacity={isEnabled ? 1 : 0.4}>
          <Icon name={CURRENCY_ICON_NAMES[isCrypto ? 'crypto' : currency] ?? ''} size={40} />
        </Box>
        <Text
          variant="body-17-regular"
          color={isEnabled ? 'neutral-dark-mode' : 'soft-tect'}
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
