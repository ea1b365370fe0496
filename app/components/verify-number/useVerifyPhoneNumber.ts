import { StackActions, useNavigation } from '@react-navigation/native'

import { usePhoneNumberVerificationOTP } from '@/api/identity/phone'
import { useDisplayMessage } from '@/api/queries/messages'
import { useUser } from '@/api/queries/user'
import { getPhoneNumber } from '@/components/money-format/money'
import { paths } from '@/navigation/paths'

/** `off` hides the sheet. */
export function useVerifyPhoneNumber({ off }: { off: () => void }) {
  const navigation = useNavigation()
  const { user } = useUser()
  const { displayError } = useDisplayMessage()
  const { mutate, isPending } = usePhoneNumberVerificationOTP()

  const changeNumber = () => {
    off()
    // A second copy, so that the way back leads to the page under the sheet.
    const [app, params] = paths.signedIn({
      screen: 'ProfileStack',
      params: { screen: 'EnterPhoneNumber' },
    })
    navigation.dispatch(StackActions.push(app, params))
  }

  const verifyNumber = () => {
    if (!user) return
    const number = getPhoneNumber(user.phone, user.phoneCountryCode)
    if (!number?.country) {
      displayError('Invalid phone number', 'Please change your phone number')
      return
    }
    const { phone, country, countryCallingCode } = number
    mutate(
      { phone, country },
      {
        onSuccess: ({ verification_metadata }) =>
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
        // A frame later, so that the sheet leaves over the page it leads to.
        onSettled: () => requestAnimationFrame(off),
      },
    )
  }

  return { changeNumber, verifyNumber, verificationLoading: isPending }
}
