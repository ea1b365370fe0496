import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { VerifyNumberModal } from '@/components/verify-number/VerifyNumberModal'
import { paths } from '@/navigation/paths'
import { getIsNewSignUp, setIsNewSignUp } from '@/services/settings-store'
import { fetchItemFromStorage } from '@/services/storage'
import { WelcomeLetterModal } from '@/view/App/Dashboard/welcome-letter/WelcomeLetterModal'

import { SecuritySheet } from './SecuritySheet'

type Props = { phoneNumberVerified: boolean }

/** After each sign-in, at most one question about the account. */
export function EnableSecurity({ phoneNumberVerified }: Props) {
  const navigation = useNavigation()
  const isInFront = useIsFocused()
  const letter = useSheetExit()
  const security = useSheetExit()
  const numberQuestion = useSheetExit()
  const [isLetterRead, setIsLetterRead] = useState(false)

  const choosePrompt = useEffectEvent(async () => {
    if (getIsNewSignUp()) letter.open()
    else if (await mayOfferSecurity()) security.open()
    else if (!phoneNumberVerified) numberQuestion.open()
  })
  useEffect(() => {
    void choosePrompt()
  }, [])

  const offerSecurity = useEffectEvent(async () => {
    if (await mayOfferSecurity()) security.open()
  })
  useEffect(() => {
    if (!isLetterRead) return
    const timer = setTimeout(() => void offerSecurity(), 1000)
    return () => clearTimeout(timer)
  }, [isLetterRead])

  const closeLetter = (goOn = () => {}) => {
    setIsNewSignUp(false)
    letter.exit(() => {
      setIsLetterRead(true)
      goOn()
    })
  }

  // A link may have led to another page. There the question would be in the way; an iPhone does not show
  // it, and keeps all other sheets waiting until it has gone.
  if (!isInFront) return null
  return (
    <>
      <WelcomeLetterModal
        isVisible={letter.isOpen}
        close={() => closeLetter()}
        watchSeries={() =>
          closeLetter(() => navigation.navigate(...paths.signedIn({ screen: 'OnboardingSeries' })))
        }
        onHidden={letter.props.onDismiss}
      />
      <SecuritySheet sheet={security} />
      <VerifyNumberModal sheet={numberQuestion} />
    </>
  )
}

/** Only to those who sign in by password, and never again once they have answered. */
const mayOfferSecurity = async () =>
  (await fetchItemFromStorage('loginOption', 'password')) === 'password' &&
  (await fetchItemFromStorage('securityModalClosed')) !== 'true'
