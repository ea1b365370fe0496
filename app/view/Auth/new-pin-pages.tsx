import { useState } from 'react'
import { ActivityIndicator } from 'react-native'

import { CustomKeyboard } from '@/components/code-keypad/CustomKeyboard'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import { colors } from '@/components/theme/tokens'

import { AuthScreen } from './AuthScreen'
import { PinPad } from './PinPad'

const PURPOSE = 'You’ll use this PIN to sign in and confirm transactions'

type FirstProps = { onBack: () => void; onComplete: (pin: string) => void }

/** Takes a new PIN, at the sign-up and at a reset. */
export const NewPinPage = ({ onBack, onComplete }: FirstProps) => (
  <AuthScreen title="Create a 6-digit PIN" text={PURPOSE} onBack={onBack}>
    <PinPad onInputComplete={onComplete} />
  </AuthScreen>
)

type SecondProps = {
  /** As typed on the page before. */
  pin?: string
  isSaving: boolean
  onBack: () => void
  onConfirm: () => void
}

/** Takes it again, and stays until it is saved. */
export function ConfirmPinPage({ pin, isSaving, onBack, onConfirm }: SecondProps) {
  const [isMismatch, setIsMismatch] = useState(false)
  useStayWhile(isSaving)

  return (
    <AuthScreen title="Confirm 6-digit PIN" text={PURPOSE} onBack={onBack}>
      <CustomKeyboard
        error={isMismatch}
        description="PIN must match"
        disabled={isSaving}
        iconBottomLeft={
          isSaving ? (
            <ActivityIndicator aria-label="Loading" size="large" color={colors.primary} />
          ) : undefined
        }
        onInputComplete={(typed) => {
          setIsMismatch(typed !== pin)
          if (typed === pin) onConfirm()
        }}
      />
    </AuthScreen>
  )
}
