import { useNavigation } from '@react-navigation/native'

import { useVerification } from '@/api/account-hooks/useVerification'
import { useToggle } from '@/api/app-hooks/useToggle'
import { useVerifyEmailMutation } from '@/api/identity'
import { useUser } from '@/api/queries/user'
import { paths } from '@/navigation/paths'
import { logEvent } from '@/services/analytics'

export function useIdVerification() {
  const navigation = useNavigation()
  const { user } = useUser()
  const { emailVerified, idVerified, idVerifiedStatus } = useVerification()
  const { mutate: sendCode, isPending } = useVerifyEmailMutation()
  const [isVisible, { on, off }] = useToggle()
  const isPhoneVerified = Boolean(user?.phoneNumberVerified)

  const verifyEmail = () =>
    sendCode(
      { email: user?.email, phone: user?.phone },
      {
        onSuccess: () =>
          navigation.navigate(
            ...paths.signedIn({ screen: 'VerifyEmailStack', params: { screen: 'ConfirmEmail' } }),
          ),
      },
    )

  const verifyId = () => {
    logEvent('start_ID_verification', { previous_screen_name: 'Select ID Verification type' })
    navigation.navigate(
      ...paths.signedIn({ screen: 'IDStack', params: { screen: 'SelectCountry' } }),
    )
  }

  return {
    verificationList: [
      {
        id: '1',
        title: 'Email Verification',
        status: wordFor(emailVerified),
        verified: emailVerified,
        disabled: emailVerified || isPending || !user,
        onPress: verifyEmail,
      },
      {
        id: '2',
        title: 'Phone Number',
        status: wordFor(isPhoneVerified),
        verified: isPhoneVerified,
        disabled: isPhoneVerified,
        onPress: on,
      },
      {
        id: '3',
        title: 'ID Document',
        status: idVerifiedStatus === 'Pending' ? 'Pending' : wordFor(idVerified),
        verified: idVerified,
        // Also a verified document can be sent again.
        disabled: false,
        onPress: verifyId,
      },
    ],
    /** Whether the sheet about the phone number is open. */
    isVisible,
    close: off,
  }
}

const wordFor = (isVerified: boolean) => (isVerified ? 'Verified' : 'Unverified')
