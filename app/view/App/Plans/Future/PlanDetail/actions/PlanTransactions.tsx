import type { Transaction } from '@/api/types/money'
import { Box } from '@/components/primitives'
import { TransactionSection } from '@/components/transaction-item/TransactionSection'

export const PlanTransactions = ({ transactions }: { transactions: Transaction[] }) => (
  <Box px="m" pt="l">
    <TransactionSection transactions={transactions} linkText="View All" />
  </Box>
)
