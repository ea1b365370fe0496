import { type Bank, useGetBanks, useVerifyBankAccount } from '@/api/money/bank-accounts'
import type { BankVerification } from '@/api/types/money'
import { Loaded } from '@/components/page/Loaded'
import { Page } from '@/components/page/Page'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import { Loader } from '@/components/ui-kit/loader/Loader'

import { BankSearch } from './BankSearch'

type Props = { accountNumber: string; onChecked: (verification: BankVerification) => void }

/** The second step: the bank, at which the server looks for the account and its owner. */
export function BankPage({ accountNumber, onChecked }: Props) {
  const { banks, ...query } = useGetBanks()
  const { mutate: verify, isPending } = useVerifyBankAccount()
  useStayWhile(isPending)

  const handlePress = ({ id, name }: Bank) =>
    verify(
      { account_number: accountNumber, bank_code: id, bank_name: name },
      { onSuccess: onChecked },
    )

  return (
    <Page title="Select bank" preset="fixed">
      <Loaded queries={[query]} failure="Failed to fetch banks">
        <BankSearch banks={banks} onPress={handlePress} />
      </Loaded>
      <Loader isLoading={isPending} />
    </Page>
  )
}
