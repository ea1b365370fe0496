import type { RequestType } from '@/api/types/money'
import { formatCurrency } from '@/components/money-format/money'
import { Box, Text } from '@/components/primitives'

type Props = { maxCardBalance: number; fundingFee: number; transactionType: RequestType }

export const CardFundingFee = ({ maxCardBalance, fundingFee, transactionType }: Props) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="space-between"
    columnGap={12}
    rowGap={4}
    px="m"
    py={14}
    bg="grey1"
    borderRadius="l"
  >
    <Fee label="Max card balance: " amount={maxCardBalance} />
    {transactionType === 'funding' && <Fee label="Funding fee: " amount={fundingFee} />}
  </Box>
)

const Fee = ({ label, amount }: { label: string; amount: number }) => (
  <Text variant="body-13-regular" color="soft-tect">
    {label}
    <Text variant="num-reg-15" fontSize={14} color="neutral-dark-mode">
      {formatCurrency('USD', amount)}
    </Text>
  </Text>
)
