import { CURRENCY_ICON_NAMES } from '@/components/currency-row/icon-names'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  currency: string
  currencySymbol: string
  currencyTitle: string
  pressAction: (currency: string, currencySymbol: string) => void
}

export const CurrencyItem = ({ currency, currencySymbol, currencyTitle, pressAction }: Props) => (
  <Touchable onPress={() => pressAction(currency, currencySymbol)}>
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Icon name={CURRENCY_ICON_NAMES[currency] ?? ''} size={40} />
      <Text variant="body-17-regular" textTransform="capitalize" numberOfLines={1} flex={1}>
        {currencyTitle} ({currencySymbol})
      </Text>
      <Icon name="arrow-right" size={14} color={colors.offWhite0004} />
    </Box>
  </Touchable>
)
