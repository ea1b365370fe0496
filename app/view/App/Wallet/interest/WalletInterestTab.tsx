import { useWalletQuery } from '@/api/queries/wallet'
import { Icon } from '@/components/icons'
import { Loaded } from '@/components/page/Loaded'
import { Box, Text, Touchable } from '@/components/primitives'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { colors } from '@/components/theme/tokens'
import { AppConstants } from '@/services/config'
import { formatPlanValue } from '@/services/format-amount'

import { WalletInterestModal } from './WalletInterestModal'

/** What the wallet has earned and not yet been paid. */
export function WalletInterestTab() {
  const { wallet, ...query } = useWalletQuery()
  const sheet = useSheetExit()

  return (
    <>
      <Loaded isLive queries={[query]} failure="Failed to fetch your wallet interest">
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
              Wallet Interest • {AppConstants.WALLET_INTEREST}% P/A
            </Text>
            <Text variant="num-reg-15">{formatPlanValue(wallet.interest)}</Text>
            <Icon name="arrow-right" size={12} color={colors.offWhite0004} />
          </Box>
        </Touchable>
      </Loaded>
      <WalletInterestModal sheet={sheet} />
    </>
  )
}
