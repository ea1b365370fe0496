import type { ReactNode } from 'react'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Page } from '@/components/page/Page'
import { Text } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { useStayWhile } from '@/components/stay-while/useStayWhile'

type Props = {
  title: string
  /** As in "Remove this card?" */
  thing: string
  buttonText: string
  confirmText: string
  sheet: ReturnType<typeof useSheetExit>
  isRemoving: boolean
  onRemove: () => void
  children: ReactNode
}

/** What is known of something saved, and the way to remove it, which asks first. */
export function RemovePage({
  title,
  thing,
  buttonText,
  confirmText,
  sheet,
  isRemoving,
  onRemove,
  children,
}: Props) {
  useStayWhile(isRemoving)

  return (
    <Page title={title} footer={<Button preset="danger" text={buttonText} onPress={sheet.open} />}>
      {children}
      <DynamicModal
        type="content"
        headerText={`Remove this ${thing}?`}
        buttons={[
          { preset: 'secondary', text: 'No, cancel', disabled: isRemoving, onPress: sheet.close },
          { text: confirmText, isLoading: isRemoving, onPress: onRemove },
        ]}
        {...sheet.props}
        toggleModalVisibility={() => !isRemoving && sheet.close()}
      >
        <Text color="soft-tect" textAlign="center">
          Are you sure you want to remove this {thing}?
        </Text>
      </DynamicModal>
    </Page>
  )
}
