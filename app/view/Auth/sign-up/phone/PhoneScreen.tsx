import { type ComponentProps, useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { FadeInUp } from 'react-native-reanimated'

import { AuthScreen } from '@/view/Auth/AuthScreen'

import { Footer } from './Footer'

type Props = Omit<ComponentProps<typeof AuthScreen>, 'title' | 'footer'>

/** The footer leaves its place at the foot to the keyboard. */
export function PhoneScreen({ children, ...props }: Props) {
  const isTyping = useIsKeyboardShown()

  return (
    <AuthScreen {...props} title="Enter your phone number" footer={!isTyping && <Footer />}>
      {children}
      {isTyping && <Footer entering={FadeInUp} />}
    </AuthScreen>
  )
}

function useIsKeyboardShown() {
  const [isShown, setIsShown] = useState(false)

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])

  return isShown
}
