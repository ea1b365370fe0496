import { useEffect } from 'react'
import { AccessibilityInfo } from 'react-native'

import { Text, type TextProps } from '@/components/primitives'

type Props = Omit<TextProps, 'children'> & { children: string }

/** What is wrong. Screen readers say it at once: browsers by its role, phones only when told to. */
export function AlertText({ children, ...props }: Props) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(children), [children])

  return (
    <Text role="alert" {...props}>
      {children}
    </Text>
  )
}
