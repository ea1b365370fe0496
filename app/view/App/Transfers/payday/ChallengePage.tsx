import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'

import { Button } from '@/components/buttons/Button'
import { Page } from '@/components/page/Page'
import { paths } from '@/navigation/paths'

type Props = { isDisabled?: boolean; isJoining?: boolean; onJoin: () => void; children: ReactNode }

/** Both steps on the way into the challenge. */
export function ChallengePage({ isDisabled, isJoining, onJoin, children }: Props) {
  const navigation = useNavigation()

  return (
    <Page
      title="PayDay Challenge "
      isClosing
      footer={
        <>
          <Button
            text="Join challenge"
            disabled={isDisabled}
            isLoading={isJoining}
            onPress={() => onJoin()}
          />
          <Button
            text="Cancel"
            preset="transparent"
            disabled={isJoining}
            onPress={() => navigation.navigate(...paths.plansTab)}
          />
        </>
      }
    >
      {children}
    </Page>
  )
}
