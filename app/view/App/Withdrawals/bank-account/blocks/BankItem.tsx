import { OptionRow } from '@/components/option-row/OptionRow'
import { Text } from '@/components/primitives'

type Props = {
  accountNumber: string
  bankName: string
  accountName: string
  onPress: () => void
}

/** A saved bank account. */
export const BankItem = ({ accountNumber, bankName, accountName, onPress }: Props) => (
  <OptionRow
    name={<Text variant="num-reg-16">{[accountNumber, bankName].filter(Boolean).join(' • ')}</Text>}
    description={accountName}
    onPress={onPress}
  />
)
