import { useEffect, useEffectEvent } from 'react'

import { useGenerateOtpMutation } from '@/api/auth/account'
import type { UserProfile } from '@/api/types/people'
import { OTPInput } from '@/components/otp-input/OTPInput'
import { ResendLink } from '@/components/otp-input/ResendLink'
import { useMinuteCountDown } from '@/components/otp-input/useCountDown'
import { PageIntro } from '@/components/page/PageIntro'
import { Box, Text } from '@/components/primitives'

type Props = {
  title: string
  user: Pick<UserProfile, 'email' | 'phone'>
  /** The address as it is shown. */
  address: string
  /** Whether no code has been sent before the page opened. */
  sendsFirstCode?: boolean
  check: { isPending: boolean; isError: boolean }
  onCodeFilled: (code: string) => void
}

/** Takes the code that was sent to the user's address. */
export function EmailCode({
  title,
  user: { email, phone },
  address,
  sendsFirstCode = false,
  check,
  onCodeFilled,
}: Props) {
  const request = useGenerateOtpMutation()
  const { resets, reset, ...countDown } = useMinuteCountDown()

  const sendCode = (onSuccess?: () => void) =>
    request.mutate({ email, phone, path: 'verify-email' }, { onSuccess })

  // Once for each opening, also when the address changes meanwhile.
  const sendFirstCode = useEffectEvent(() => {
    if (sendsFirstCode) sendCode()
  })
  useEffect(() => sendFirstCode(), [])

  return (
    <>
      <PageIntro icon="email" title={title}>
        We just emailed a one-time password to{'\n'}
        <Text color="neutral-dark-mode" fontWeight="700">
          {address}
        </Text>
        . Please, type it in.
      </PageIntro>
      <Box width="80%" mt="xl" mb="m">
        <OTPInput
          key={resets}
          hasError={check.isError}
          onCodeFilled={onCodeFilled}
          // Narrow windows leave no gaps between boxes of a fixed width.
          codeInputFieldStyle={{ width: '14%' }}
        />
      </Box>
      <Box alignItems="flex-start">
        <ResendLink
          {...countDown}
          isLoading={check.isPending || request.isPending}
          onPress={() => sendCode(reset)}
        />
      </Box>
    </>
  )
}
