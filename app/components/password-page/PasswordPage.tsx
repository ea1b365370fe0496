import { useState } from 'react'

import { Button } from '@/components/buttons/Button'
import { Page } from '@/components/page/Page'
import { TextField } from '@/components/text-field/TextField'

type Props = {
  heading: string
  text?: string
  buttonLabel: string
  /** How many characters the button waits for. */
  minLength?: number
  disabled?: boolean
  isLoading: boolean
  onSubmit: (password: string) => void
}

/** Stands before what only the owner of the account may do. */
export function PasswordPage({
  heading,
  text,
  buttonLabel,
  minLength = 1,
  disabled = false,
  isLoading,
  onSubmit,
}: Props) {
  const [password, setPassword] = useState('')

  return (
    <Page
      heading={heading}
      text={text}
      footer={
        <Button
          text={buttonLabel}
          disabled={disabled || password.length < minLength}
          isLoading={isLoading}
          onPress={() => onSubmit(password)}
        />
      }
    >
      <TextField
        preset="password"
        label="Password"
        autoCapitalize="none"
        autoComplete="current-password"
        returnKeyType="done"
        value={password}
        onChangeText={setPassword}
        style={{ marginTop: 24 }}
      />
    </Page>
  )
}
