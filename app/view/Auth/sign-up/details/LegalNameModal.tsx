import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Text } from '@/components/primitives'

export const LegalNameModal = ({ isOpen, toggle }: { isOpen: boolean; toggle: () => void }) => (
  <DynamicModal
    type="content"
    isModalOpen={isOpen}
    toggleModalVisibility={toggle}
    headerText="Why does Kova need my legal name?"
    buttons={[{ preset: 'secondary', text: 'Okay, got it!', onPress: toggle }]}
  >
    <Text textAlign="center" my="l">
      Kova needs your legal name as it appears on your ID for verification and payout purposes.
    </Text>
  </DynamicModal>
)
