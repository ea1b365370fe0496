import { useNavigation } from '@react-navigation/native'

import { useCancelTransaction } from '@/api/money/requests'
import { useDisplayMessage } from '@/api/queries/messages'
import type { Transaction } from '@/api/types/money'
import { Button } from '@/components/buttons/Button'
import { Box } from '@/components/primitives'
import { links } from '@/platform/links'
import { EnvConfig } from '@/services/config'

import { showCanceled } from './showCanceled'

const CANCELLABLE = ['pending', 'pending approval']

export function TransactionActions({ transaction }: { transaction: Transaction }) {
  const { id, uuid, type, status, reference } = transaction
  const navigation = useNavigation()
  const { displayError, displaySuccess } = useDisplayMessage()
  const { mutate: cancel, isPending } = useCancelTransaction(id, uuid)

  const handleCancel = () =>
    cancel(undefined, {
      onSuccess: () => {
        showCanceled(id)
        displaySuccess('Transaction canceled', 'Successfully canceled transaction')
        navigation.goBack()
      },
    })

  const handleReport = async () => {
    const subject = encodeURIComponent('Issue with Transaction')
    const body = encodeURIComponent(`Issue with Transaction with reference number: ${reference}`)
    try {
      await links.open(`mailto:${EnvConfig.CONTACT_EMAIL}?subject=${subject}&body=${body}`)
    } catch {
      displayError('No mail app found', `Please write to ${EnvConfig.CONTACT_EMAIL}`)
    }
  }

  return (
    <Box mt={70} gap={20}>
      {type === 'withdrawal' && CANCELLABLE.includes(status) && (
        <Button
          preset="secondary"
          text="Cancel Transaction"
          isLoading={isPending}
          onPress={handleCancel}
        />
      )}
      <Button
        preset="danger"
        text="Report Transaction"
        disabled={isPending}
        onPress={() => void handleReport()}
      />
    </Box>
  )
}
