import type { Transaction } from '@/api/types/money'
import { Glyph } from '@/components/icons'
import { Pair } from '@/components/pair/Pair'
import { Box, Circle, Divider, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { formatInput } from '@/services/format-amount'
import { formatDate } from '@/services/helpers/dates'
import { convertStringToSentenceCase, useGetStatusStyles } from '@/services/vocabulary'

export function TransactionSummary({ transaction }: { transaction: Transaction }) {
  const { status, source, reference } = transaction
  const { iconName, iconColor, iconBGColor, textColor } = useGetStatusStyles(status)
  const { arithmeticSign } = useGetStatusStyles(transaction.type)
  const ground = { custom: iconBGColor || colors.offWhite0003 }

  return (
    <>
      <Box alignItems="center" mt={20} mb={30}>
        <Circle size={62} bg={ground}>
          <Glyph name={iconName || 'ios-remove'} size={30} color={iconColor || colors.red} />
        </Circle>
        <Text variant="header-display-32-reg" mt="m">
          {arithmeticSign}${formatInput(String(transaction.amount ?? '-'))}
        </Text>
        <Text color="soft-tect" textAlign="center">
          {transaction.description || 'N/A'}
        </Text>
      </Box>
      <Pair label="From" value={nameSource(source)} />
      <Pair label="To" value={transaction.destination} />
      {transaction.isExternalCredit && transaction.transactionRate > 0 && (
        <Pair label="Exchange rate" value={`₦${transaction.transactionRate}/$1`} />
      )}
      <Pair label="Date" value={formatDate(transaction.createdAt, 'MMM DD, YYYY, H:mm a')} />
      <Pair label="Transaction reference" value={reference} />
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" py="m">
        <Text color="soft-tect">Transaction Status</Text>
        <Box px={12} py={4} bg={ground} borderRadius={13}>
          <Text variant="body-13-regular" style={{ color: textColor || undefined }}>
            {convertStringToSentenceCase(status)}
          </Text>
        </Box>
      </Box>
      <Divider />
    </>
  )
}

function nameSource(source?: string) {
  if (!source || source === 'newCard') return 'N/A'
  if (source === 'UserPlan') return 'Plan'
  const words = source.replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2').split(/[\s_-]+/)
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ')
}
