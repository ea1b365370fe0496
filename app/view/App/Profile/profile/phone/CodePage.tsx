import {
  NavigationContainerRefContext,
  StackActions,
  useNavigation,
} from '@react-navigation/native'
import type { UseMutationResult } from '@tanstack/react-query'
import { use, useState } from 'react'

import { usePhoneNumberVerification } from '@/api/identity'
import type { IdentityCheck } from '@/api/types/wire'
import { Button } from '@/components/buttons/Button'
import { OTPInput } from '@/components/otp-input/OTPInput'
import { ResendLink } from '@/components/otp-input/ResendLink'
import { useCountDown } from '@/components/otp-input/useCountDown'
import { Page } from '@/components/page/Page'
import { Footer } from '@/components/phone-page/Footer'
import { Box, Divider, Text } from '@/components/primitives'
import type { MessageScreenParams, ProfileStackParams, ScreenProps } from '@/navigation/params'
import { paths } from '@/navigation/paths'

type Props = {
  heading: string
  text?: string
  /** Stands below the number. */
  hint?: string
  /** With "+" and calling code. */
  phone: string
  country: string
  reference?: string
  /** Sends another code. */
  request: UseMutationResult<Partial<IdentityCheck>, Error, { phone: string; country: string }>
  /** Whether the boxes turn red when no other code could be sent. */
  marksFailedRequest?: boolean
  /** What the last page says. */
  result: MessageScreenParams
}

/** Takes the code that was sent to a number. */
export function CodePage({
  heading,
  text,
  hint,
  phone,
  country,
  request,
  marksFailedRequest = false,
  result,
  ...props
}: Props) {
  const navigation = useNavigation<ScreenProps<ProfileStackParams, 'VerifyPhone'>['navigation']>()
  const container = use(NavigationContainerRefContext)
  const verification = usePhoneNumberVerification()
  const { resets, reset, ...countDown } = useCountDown(60)
  const [reference, setReference] = useState(props.reference)
  const [token, setToken] = useState('')
  const [hasError, setHasError] = useState(false)

  const openHome = () => {
    const root = container?.getRootState()
    // Whoever came to correct the number is in a second copy of the app, over the page they left.
    if (root && root.index > 0) {
      container?.dispatch({ ...StackActions.popToTop(), target: root.key })
    }
    container?.navigate(...paths.dashboard)
  }

  const showResult = () =>
    navigation.reset({
      routes: [
        {
          name: 'MessageScreen',
          params: {
            preset: 'success',
            action: openHome,
            ...result,
          },
        },
      ],
    })

  const handleSubmit = () => {
    if (!token) return
    setHasError(false)
    verification.mutate(
      { phone, token, reference },
      { onSuccess: showResult, onError: () => setHasError(true) },
    )
  }

  const resendCode = () =>
    request.mutate(
      { phone, country },
      {
        onSuccess: ({ verification_metadata }) => {
          setReference(verification_metadata?.provider_reference)
          setToken('')
          reset()
        },
        onError: () => {
          if (marksFailedRequest) setHasError(true)
        },
      },
    )

  return (
    <Page heading={heading} text={text}>
      <Box flexGrow={1} mt="l">
        <Box bg="teal004" borderRadius="m" p={12}>
          <Text textAlign="center">We sent a 6-digit code to {phone}</Text>
        </Box>
        {hint && (
          <Text color="soft-tect" textAlign="center" mt="m">
            {hint}
          </Text>
        )}
        <Divider my="l" />
        <Text role="heading" aria-level={2} variant="header-h3-18-reg" textAlign="center" mb="m">
          Enter Confirmation Code
        </Text>
        <OTPInput
          key={resets}
          hasError={hasError}
          onCodeFilled={setToken}
          onCodeChanged={() => setHasError(false)}
        />
        <Button
          text="Continue"
          isLoading={verification.isPending}
          onPress={handleSubmit}
          style={{ marginTop: 24, marginBottom: 13 }}
        />
        <ResendLink {...countDown} isLoading={request.isPending} onPress={resendCode} />
      </Box>
      <Footer />
    </Page>
  )
}
