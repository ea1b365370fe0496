import type { MomoWallet } from '@/api/money/mobile-money'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { wallet: MomoWallet; onPress: () => void }

/** A saved mobile-money number. */
export const NumberItem = ({ wallet, onPress }: Props) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Box flex={1}>
        <Text variant="num-reg-16">{wallet.number}</Text>
        <Text variant="body-13-regular" color="soft-tect" numberOfLines={1}>
          {[wallet.name, wallet.networkName].filter(Boolean).join(' • ')}
        </Text>
      </Box>
      <Icon name="arrow-right" size={14} color={colors.offWhite0004} />
    </Box>
  </Touchable>
)
