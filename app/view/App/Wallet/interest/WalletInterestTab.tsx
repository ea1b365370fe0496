import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { colors } from '@/components/theme/tokens'
import { formatPlanValue } from '@/services/format-amount'

import { WalletInterestModal } from './WalletInterestModal'

type Props = {
  /** What the wallet has earned and not yet been paid, in dollars. */
  interest: number
}

export function WalletInterestTab({ interest }: Props) {
  const sheet = useSheetExit()

  return (
    <>
      <Touchable onPress={sheet.open}>
        <Box
          flexDirection="row"
          alignItems="center"
          gap="s"
          minHeight={52}
          px="m"
          bg="teal004"
          borderRadius="l"
        >
          <Text variant="body-13-regular" flex={1}>
            Wallet Interest • 8% P/A
          </Text>
          <Text variant="num-reg-15">{formatPlanValue(interest)}</Text>
          <Icon name="arrow-right" size={12} color={colors.offWhite0004} />
        </Box>
      </Touchable>
      <WalletInterestModal interest={interest} sheet={sheet} />
    </>
  )
}
