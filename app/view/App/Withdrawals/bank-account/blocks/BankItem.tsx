import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  accountNumber: string
  bankName: string
  accountName: string
  onPress: () => void
}

/** A saved bank account. */
export const BankItem = ({ accountNumber, bankName, accountName, onPress }: Props) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap={12} minHeight={64} py="s">
      <Box flex={1}>
        <Text variant="num-reg-16" numberOfLines={1}>
          {accountNumber} • {bankName}
        </Text>
        <Text color="soft-tect" numberOfLines={1}>
          {accountName}
        </Text>
      </Box>
      <Icon name="arrow-right" size={11} color={colors.offWhite0004} />
    </Box>
  </Touchable>
)
