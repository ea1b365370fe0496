/*
 * Offers a single delete action in a sheet whose visibility belongs to the parent. Closing and
 * deleting are only reported through callbacks, so the parent must set isModalVisible to false in
 * both cases.
 */
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Glyph } from '@/components/icons/Glyph'
import { Circle, Text, Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'

type Props = {
  isModalVisible: boolean
  closeModal: () => void
  /** Leaves the sheet open. */
  triggerAction: () => void
  onModalHide?: () => void
}

/** Asks whether a card shall be deleted. */
export function SmallModal({ isModalVisible, closeModal, triggerAction, onModalHide }: Props) {
  const { theme } = useTheme()

  // One tap on the row triggers the action with no further question. The minimum height of 48
  // gives it a larger target than the 33 wide icon would.
  return (
    <DynamicModal
      type="content"
      headerText="Delete Card?"
      animationInDuration={100}
      animationOutDuration={100}
      isModalOpen={isModalVisible}
      toggleModalVisibility={closeModal}
      onDismiss={onModalHide}
    >
      <Touchable
        style={{ flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 }}
        onPress={triggerAction}
      >
        <Circle size={33} style={{ backgroundColor: theme.red10 }}>
          <Glyph name="ios-trash" size={20} color={theme.error} />
        </Circle>
        <Text>Delete this card</Text>
      </Touchable>
    </DynamicModal>
  )
}
