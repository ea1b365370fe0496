import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import { Text, Touchable } from '@/components/primitives'
import type { CreatePlanStackParams, ScreenProps } from '@/navigation/params'
import { Entrance } from '@/platform/entrance'
import { getEmoji } from '@/services/helpers/getEmoji'

const EMPTY_PORTFOLIO_MESSAGES = [
  { emoji: 'cry', text: 'You currently have a net-worth of $0' },
  {
    emoji: 'money_with_wings',
    text: "DeVelmor started somewhere. Let's get you started on your path to creating wealth",
  },
  { emoji: 'confused', text: '$0? Haba nah! You can do a lot better!' },
  { emoji: 'muscle', text: "Chief! You are worth $0 oh! Let's make some money together" },
  {
    emoji: 'money_with_wings',
    text: 'Pretty sure your new year goals revolved around making more money. What are you waiting for?',
  },
  {
    emoji: 'chart',
    text: 'Okay. Times are hard, I get it. Investing makes those times a lot easier!',
  },
]

const pickMessage = () =>
  EMPTY_PORTFOLIO_MESSAGES[Math.floor(Math.random() * EMPTY_PORTFOLIO_MESSAGES.length)]

export function EmptyPortfolio() {
  const navigation = useNavigation<ScreenProps<CreatePlanStackParams, 'Plans'>['navigation']>()
  const [message] = useState(pickMessage)

  return (
    <Entrance
      duration={800}
      style={{ alignItems: 'center', paddingTop: 64, paddingHorizontal: 24 }}
    >
      <Text fontSize={48} containsEmoji>
        {getEmoji(message?.emoji)}
      </Text>
      <Text variant="body-17-regular" color="soft-tect" textAlign="center" my="m">
        {message?.text}
      </Text>
      <Touchable hitSlop={12} onPress={() => navigation.navigate('CreatePlan')}>
        <Text variant="links-15-bold" color="primary">
          Explore Plans
        </Text>
      </Touchable>
    </Entrance>
  )
}
