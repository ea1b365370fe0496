import { useNavigation } from '@react-navigation/native'
import type { ComponentProps } from 'react'

import { Button } from '@/components/buttons/Button'
import { paths } from '@/navigation/paths'

import { StatusPage } from './StatusPage'

type Props = Pick<ComponentProps<typeof StatusPage>, 'icon' | 'title'> & {
  text: string
  onRetry?: () => void
}

/** How the request for a card or an account stands. Every way back leads to the wallet. */
export function RequestResult({ text, onRetry, ...props }: Props) {
  const navigation = useNavigation()
  const openWallet = () => navigation.navigate(...paths.walletTab)

  return (
    <StatusPage {...props} texts={[text]} onBack={openWallet}>
      {onRetry && <Button text="Try again" onPress={onRetry} />}
      <Button preset="secondary" text="Go back" onPress={openWallet} />
    </StatusPage>
  )
}
