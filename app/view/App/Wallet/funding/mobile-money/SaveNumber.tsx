import { useState } from 'react'

import { useSaveMomoWallet } from '@/api/money/mobile-money'
import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { KovaInput } from '@/components/kova-input/KovaInput'
import { Text } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'

type Props = {
  number: { number: string; network: string; currency: string }
  sheet: ReturnType<typeof useSheetExit>
  /** Once the sheet has gone. */
  onSaved: (name: string) => void
}

/** Gives a number a name and keeps it for the next time. */
export function SaveNumber({ number: { number, network, currency }, sheet, onSaved }: Props) {
  const [name, setName] = useState('')
  const { mutate: save, isPending } = useSaveMomoWallet()

  const handleSave = () =>
    save(
      { number, network, currency, name },
      { onSuccess: () => sheet.exit(() => onSaved(name)), onError: sheet.close },
    )

  return (
    <DynamicModal avoidKeyboard type="content" headerText="Save number" {...sheet.props}>
      <Text color="soft-tect" textAlign="center">
        Give this number a name
      </Text>
      <KovaInput
        autoFocus
        label="Name"
        value={name}
        editable={!isPending}
        onChangeText={setName}
        style={{ marginTop: 24, marginBottom: 24 }}
      />
      <Button
        text="Save number"
        disabled={name.trim() === ''}
        isLoading={isPending}
        onPress={handleSave}
      />
    </DynamicModal>
  )
}
