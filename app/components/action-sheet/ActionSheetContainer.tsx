import type { ReactNode } from 'react'

import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Text } from '@/components/primitives'

type Props = {
  isModalVisible: boolean
  /** Called by the button, the backdrop and the back key. */
  closeModal: () => void
  /** Once the sheet has left the screen, whatever closed it. */
  onDismiss?: () => void
  headerText: string
  subHeading?: string
  children?: ReactNode
}

/** A sheet for a few rows to choose from. */
export const ActionSheetContainer = ({
  isModalVisible,
  closeModal,
  subHeading,
  ...props
}: Props) => (
  <DynamicModal
    type="content"
    isModalOpen={isModalVisible}
    toggleModalVisibility={closeModal}
    customHeader={
      subHeading && (
        <Text color="soft-tect" textAlign="center" mb="m">
          {subHeading}
        </Text>
      )
    }
    {...props}
  />
)
