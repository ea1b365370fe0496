import { type ComponentProps, useState } from 'react'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Box, Text } from '@/components/primitives'
import { CardCheckout } from '@/platform/cardCheckout'

import type { CardCheckoutRef } from './checkout-ref'

type Props = {
  isOpen: boolean
  onClose: () => void
  /** Once the sheet has gone. */
  onDismiss: () => void
  /** Takes whether the card is to be saved. */
  onNext: (isSaved: boolean) => void
  isLoading: boolean
  /** Without a reference until `onNext` has brought one. */
  checkout: CardCheckoutRef
  payment: Pick<ComponentProps<typeof CardCheckout>, 'email' | 'amount' | 'currency'>
  onResult: ComponentProps<typeof CardCheckout>['onResult']
}

/** Asks whether to save the card, then takes it. Only the checkout itself ends a checkout. */
export function NewCardModal({
  isOpen,
  onClose,
  onDismiss,
  onNext,
  isLoading,
  checkout,
  payment,
  onResult,
}: Props) {
  const isCheckout = checkout.reference !== ''

  return (
    <DynamicModal
      type={isCheckout ? 'partialFull' : 'content'}
      headerText="Save this card?"
      hideHeader={isCheckout}
      isModalOpen={isOpen}
      toggleModalVisibility={() => !isCheckout && !isLoading && onClose()}
      onDismiss={onDismiss}
    >
      {isCheckout ? (
        <Box flex={1} minHeight={420}>
          <CardCheckout
            publicKey={checkout.flutterwaveKey}
            reference={checkout.reference}
            onResult={onResult}
            {...payment}
          />
        </Box>
      ) : (
        <SaveCardContent onNext={onNext} isLoading={isLoading} />
      )}
    </DynamicModal>
  )
}

function SaveCardContent({ onNext, isLoading }: Pick<Props, 'onNext' | 'isLoading'>) {
  const [answer, setAnswer] = useState<boolean>()

  const choice = (isSaved: boolean) => ({
    isLoading: isLoading && answer === isSaved,
    disabled: isLoading && answer !== isSaved,
    onPress: () => {
      setAnswer(isSaved)
      onNext(isSaved)
    },
  })

  return (
    <Box gap={12}>
      <Text color="soft-tect" textAlign="center" mb={12}>
        Would you like to save the card information you are about to enter as a means of future
        funding?
      </Text>
      <Button text="Yes, save for later" {...choice(true)} />
      <Button preset="secondary" text="No, don't save this card" {...choice(false)} />
    </Box>
  )
}
