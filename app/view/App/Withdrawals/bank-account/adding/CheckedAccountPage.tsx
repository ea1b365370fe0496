import { useAddBankAccount } from '@/api/money/bank-accounts'
import type { BankVerification } from '@/api/types/money'
import { Button } from '@/components/buttons/Button'
import { Page } from '@/components/page/Page'
import { Box } from '@/components/primitives'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import { BankAccountInfo, WrongBankAccount } from '@/view/App/Withdrawals/bank-account/blocks'

type Props = {
  verification: BankVerification
  /** Back to the account number. */
  onRetry: () => void
  onSaved: () => void
  /** Offers the way back also for an account that was found. */
  canReject?: boolean
}

/** The last step: whose account it is, and saving it. */
export function CheckedAccountPage({ verification, onRetry, onSaved, canReject = false }: Props) {
  const { mutate: save, isPending } = useAddBankAccount()
  useStayWhile(isPending)

  const handleSave = (token: string) =>
    save(
      // All banks to choose from are Nigerian, whatever currency the user came with.
      { currency: 'NGN', wallet_type: 'bank_account', metadata: { token } },
      { onSuccess: onSaved },
    )

  if (!verification.valid) {
    return (
      <Page title="Select bank" footer={<Button text="Try again" onPress={onRetry} />}>
        <Box mt="xl">
          <WrongBankAccount />
        </Box>
      </Page>
    )
  }
  const { token, details } = verification

  return (
    <Page
      title="Select bank"
      footer={
        <>
          {canReject && (
            <Button
              preset="secondary"
              text="Not my account"
              disabled={isPending}
              onPress={onRetry}
            />
          )}
          <Button text="Continue" isLoading={isPending} onPress={() => handleSave(token)} />
        </>
      }
    >
      <Box mt="xl">
        <BankAccountInfo {...details} />
      </Box>
    </Page>
  )
}
