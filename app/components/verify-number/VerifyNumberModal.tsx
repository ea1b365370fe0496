import { StackActions, useNavigation } from '@react-navigation/native'
import { Image } from 'react-native'

import { usePhoneNumberVerificationOTP } from '@/api/identity/phone'
import { useDisplayMessage } from '@/api/queries/messages'
import { useUser } from '@/api/queries/user'
import { Button } from '@/components/buttons/Button'
import { ILLUSTRATION_IMAGES } from '@/components/illustrations/pictures'
import { Box, Text } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { paths } from '@/navigation/paths'
import { Sheet } from '@/platform/sheet'
import { formatPhoneNumber, getPhoneNumber } from '@/services/phone-numbers'

type Props = { sheet: ReturnType<typeof useSheetExit> }

/** Asks whether the number of the profile is still the user's. */
export function VerifyNumberModal({ sheet }: Props) {
  const navigation = useNavigation()
  const { user } = useUser()
  const { displayError } = useDisplayMessage()
  const { mutate: sendCode, isPending } = usePhoneNumberVerificationOTP()
  if (!user) return null

  const close = () => {
    // The answer would still lead on to the page for the code.
    if (!isPending) sheet.close()
  }

  const changeNumber = () =>
    sheet.exit(() => {
      // A second copy, so that the way back leads to the page under the sheet.
      const [app, params] = paths.signedIn({
        screen: 'ProfileStack',
        params: { screen: 'EnterPhoneNumber' },
      })
      navigation.dispatch(StackActions.push(app, params))
    })

  const verifyNumber = () => {
    const number = getPhoneNumber(user.phone, user.phoneCountryCode)
    if (!number?.country) {
      displayError('Invalid phone number', 'Please change your phone number')
      return
    }
    const { phone, country, countryCallingCode } = number
    sendCode(
      { phone, country },
      {
        onSuccess: ({ verification_metadata }) =>
          sheet.exit(() =>
            navigation.navigate(
              ...paths.signedIn({
                screen: 'ProfileStack',
                params: {
                  screen: 'VerifyPhoneNumber',
                  params: {
                    phone,
                    country,
                    phoneCountryCode: countryCallingCode,
                    isVerification: true,
                    reference: verification_metadata?.provider_reference,
                  },
                },
              }),
            ),
          ),
        onError: sheet.close,
      },
    )
  }

  return (
    <Sheet
      visible={sheet.isOpen}
      aria-label="Is this still your number?"
      onBack={close}
      onBackdrop={close}
      onHidden={sheet.props.onDismiss}
    >
      <Box bg="background" m="m" p="l" borderRadius="xl" alignItems="center">
        <Box
          bg="teal004"
          borderRadius="l"
          width={getComputedWidth(75)}
          height={getComputedHeight(81)}
          alignItems="center"
          justifyContent="center"
        >
          <Image source={ILLUSTRATION_IMAGES.lockTeal} style={{ width: 48, height: 48 }} />
        </Box>
        <Text role="heading" variant="header-h2-20-medium" textAlign="center" mt="l">
          Is this still your number?
        </Text>
        <Text color="soft-tect" textAlign="center" mt="s" mb="l">
          {user.phone !== '' && (
            <>
              Kindly verify that{' '}
              <Text variant="header-h3-18-reg" color="neutral-dark-mode">
                {formatPhoneNumber(user.phone, user.phoneCountryCode)}
              </Text>{' '}
              is still your number.
            </>
          )}
        </Text>
        <Button
          preset="secondary"
          text="No, change number"
          disabled={isPending}
          onPress={changeNumber}
          style={{ alignSelf: 'stretch' }}
        />
        <Button
          text="Yes, this is still my number"
          isLoading={isPending}
          onPress={verifyNumber}
          style={{ alignSelf: 'stretch', marginTop: 12 }}
        />
      </Box>
    </Sheet>
  )
}
