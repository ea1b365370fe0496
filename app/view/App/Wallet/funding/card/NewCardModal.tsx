import { type ComponentProps, useState } from 'react'

import { Button } from '@/components/buttons/Button'
import { Box, Text } from '@/components/primitives'
import { CheckoutSheet } from '@/components/saved-cards/CheckoutSheet'

type Props = Omit<ComponentProps<typeof CheckoutSheet>, 'title' | 'children'> & {
  /** Takes whether the card is to be saved. */
  onNext: (isSaved: boolean) => void
}

/** Asks whether to save the card, then takes it. */
export function NewCardModal({ onNext, isLoading, ...sheetProps }: Props) {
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
    <CheckoutSheet title="Save this card?" isLoading={isLoading} {...sheetProps}>
      <Box gap={12}>
        <Text color="soft-tect" textAlign="center" mb={12}>
          Would you like to save the card information you are about to enter as a means of future
          funding?
        </Text>
        <Button text="Yes, save for later" {...choice(true)} />
        <Button preset="secondary" text="No, don't save this card" {...choice(false)} />
      </Box>
    </CheckoutSheet>
  )
}
