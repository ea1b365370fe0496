import { useNavigation } from '@react-navigation/native'

import { useVerification } from '@/api/account-hooks/useVerification'
import { useUser } from '@/api/queries/user'
import { paths } from '@/navigation/paths'
import { AppConstants, EnvConfig } from '@/services/config'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

import { useLoginOption } from './useLoginOption'

type Row = {
  name: string
  tag?: string
  /** Makes the row a switch. */
  value?: boolean
  onPress: () => void
}

/** The rows of the More tab. */
export function useSettings(): { title: string; rows: Row[] }[] {
  const navigation = useNavigation()
  const { email = '' } = useAppSelector(selectAppUser)
  const verificationTag = useVerificationTag()
  const { loginOption, togglePin, toggleBiometrics } = useLoginOption()

  const open = (target: Parameters<typeof paths.signedIn>[0]) => () =>
    navigation.navigate(...paths.signedIn(target))
  const openPage = (uri: string) => open({ screen: 'ExternalLinks', params: { uri } })
  const { WEBSITE_BASE_URL, TELEGRAM_URL } = EnvConfig

  return [
    {
      title: 'PROFILE',
      rows: [
        { name: 'ID Verification', tag: verificationTag, onPress: open({ screen: 'IDStack' }) },
        { name: 'Account & Cards', onPress: open({ screen: 'AccountsAndCardsStack' }) },
        {
          name: 'Transactions',
          onPress: open({ screen: 'TransactionsStack', params: { screen: 'Transactions' } }),
        },
        { name: 'Wallet Interest', onPress: open({ screen: 'WalletInterest' }) },
        {
          name: 'Account Statement',
          onPress: open({
            screen: 'AccountStatementStack',
            params: { screen: 'AccountStatement' },
          }),
        },
        {
          name: 'Affiliates & Referrals',
          tag: `Earn ${AppConstants.AFFILIATE_BONUS}% commision`,
          onPress: open({
            screen: 'AffiliateProgramStack',
            params: { screen: 'AffiliateProgram' },
          }),
        },
      ],
    },
    {
      title: 'SECURITY',
      rows: [
        { name: 'Login with PIN', value: loginOption === 'pin', onPress: togglePin },
        {
          name: 'Login with Face ID/Touch ID',
          value: loginOption === 'biometrics',
          onPress: toggleBiometrics,
        },
        { name: 'Change Kova PIN', onPress: () => navigation.navigate('ResetPin') },
        {
          name: 'Password Reset',
          onPress: () =>
            navigation.navigate('ResetPassword', {
              screen: 'ConfirmEmail',
              params: { userEmail: email, loggedIn: true },
            }),
        },
        { name: 'Delete Account', onPress: open({ screen: 'DeleteAccount' }) },
      ],
    },
    {
      title: 'ABOUT KOVA',
      rows: [
        { name: 'Terms & Conditions', onPress: openPage(`${WEBSITE_BASE_URL}/terms-of-use`) },
        { name: 'Privacy Policy', onPress: openPage(`${WEBSITE_BASE_URL}/privacy-policy`) },
        { name: 'FAQs', onPress: openPage(`${WEBSITE_BASE_URL}/faq`) },
        { name: 'Contact Us', onPress: open({ screen: 'ContactUs' }) },
        { name: 'Visit Our Blog', onPress: openPage(`${WEBSITE_BASE_URL}/blog`) },
        { name: 'Visit Our Website', onPress: openPage(WEBSITE_BASE_URL) },
        { name: 'Join our Community', onPress: openPage(TELEGRAM_URL) },
      ],
    },
  ]
}

/** Counts the e-mail address, the identity document and the phone number. */
function useVerificationTag() {
  const { itemsVerified, itemsToVerify } = useVerification()
  const { user } = useUser()
  const verified = itemsVerified + Number(Boolean(user?.phoneNumberVerified))
  const total = itemsToVerify + 1

  return verified === total ? 'Verified' : `${verified}/${total} verified`
}
