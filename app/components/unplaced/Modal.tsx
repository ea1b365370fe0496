import type { ReactNode } from 'react'

import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'

type ModalProps = {
  isModalVisible: boolean
  /** Called by the close button, the back button and a tap on the backdrop. */
  onModalClose: () => void
  /** Once the sheet has left the screen, whatever closed it. */
  onDismiss?: () => void
  headerText?: string
  height: number
  children?: ReactNode
}

export function Modal({ isModalVisible, onModalClose, ...props }: ModalProps) {
  return (
    <DynamicModal
      type="fixedHeight"
      isModalOpen={isModalVisible}
      toggleModalVisibility={onModalClose}
      {...props}
    />
  )
}
