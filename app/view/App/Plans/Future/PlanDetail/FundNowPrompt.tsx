import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import type { UserPlan } from '@/api/types/plans'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Text } from '@/components/primitives'
import { paths } from '@/navigation/paths'

type Props = { plan: UserPlan; hasMoney: boolean }

/** For a plan without money. It asks again when the plan has changed and is still empty. */
export function FundNowPrompt({ plan, hasMoney }: Props) {
  const navigation = useNavigation()
  const isInFront = useIsFocused()
  const [answer, setAnswer] = useState<{ plan: UserPlan; isYes: boolean }>()
  const hasAnswered = answer?.plan === plan

  const { heading, text, button, target } = hasMoney
    ? {
        heading: 'Would you like to fund your plan now?',
        text: 'You have no money in this plan. Would you like to fund your plan now?',
        button: 'Yes, fund plan now',
        target: paths.wallet({ screen: 'SendToPlan', params: { plan } }),
      }
    : {
        heading: 'Would you like to add money now?',
        text: 'You wallet balance is low. Would you like to fund your wallet?',
        button: 'Yes, add money now.',
        target: paths.wallet({ screen: 'AddMoney' }),
      }

  return (
    <DynamicModal
      type="content"
      isModalOpen={isInFront && !hasAnswered}
      toggleModalVisibility={() => setAnswer({ plan, isYes: false })}
      onDismiss={() => hasAnswered && answer.isYes && navigation.navigate(...target)}
      buttons={[
        { text: button, onPress: () => setAnswer({ plan, isYes: true }) },
        {
          text: 'No, later',
          preset: 'secondary',
          onPress: () => setAnswer({ plan, isYes: false }),
        },
      ]}
    >
      <Text role="heading" variant="header-h2-20-bold" textAlign="center">
        {heading}
      </Text>
      <Text color="soft-tect" textAlign="center" mt="s" mb="m" px="m">
        {text}
      </Text>
    </DynamicModal>
  )
}
