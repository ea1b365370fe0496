import type { ReactNode } from 'react'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Text } from '@/components/primitives'

type Props = {
  isOpen: boolean
  toggleVisibility: () => void
  text: ReactNode
  isLoading: boolean
  onPress: () => void
}

/** Asks before a saved card is charged. */
export const ConfirmationChargeModal = ({
  isOpen,
  toggleVisibility,
  text,
  isLoading,
  onPress,
}: Props) => (
  <DynamicModal
    type="content"
    headerText="Confirm"
    isModalOpen={isOpen}
    toggleModalVisibility={() => !isLoading && toggleVisibility()}
  >
    <Text variant="body-17-regular" color="soft-tect" textAlign="center" mt="s" mb="xl" px="m">
      {text}
    </Text>
    <Button text="Let’s go!" isLoading={isLoading} onPress={onPress} />
  </DynamicModal>
)
