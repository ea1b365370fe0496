import { useState } from 'react'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { KovaInput } from '@/components/kova-input/KovaInput'
import { Text } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'

type Props = {
  sheet: ReturnType<typeof useSheetExit>
  buttonText?: string
  isOptional?: boolean
  isSaving?: boolean
  onSave: (name: string) => void
}

/** Asks how a mobile-money number is to be called when it is saved. */
export function NameNumberSheet({
  sheet,
  buttonText = 'Save number',
  isOptional = false,
  isSaving = false,
  onSave,
}: Props) {
  const [name, setName] = useState('')

  return (
    <DynamicModal
      avoidKeyboard
      type="content"
      headerText="Save number"
      {...sheet.props}
      toggleModalVisibility={() => !isSaving && sheet.close()}
    >
      <Text color="soft-tect" textAlign="center">
        Give this number a name
      </Text>
      <KovaInput
        autoFocus
        label="Name"
        value={name}
        editable={!isSaving}
        onChangeText={setName}
        style={{ marginTop: 24, marginBottom: 24 }}
      />
      <Button
        text={buttonText}
        disabled={!isOptional && name.trim() === ''}
        isLoading={isSaving}
        onPress={() => onSave(name)}
      />
    </DynamicModal>
  )
}
