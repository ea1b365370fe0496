import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { ListItem } from '@/components/list-item/ListItem'
import { Text } from '@/components/primitives'

/** For the card of a landing page. */
export const HowItWorks = ({ steps, children }: { steps: string[]; children?: ReactNode }) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{ gap: 12, paddingVertical: 16 }}
  >
    <Text role="heading" aria-level={2} variant="header-h3-18-reg">
      How it works
    </Text>
    {steps.map((step) => (
      <ListItem key={step}>{step}</ListItem>
    ))}
    {children}
  </ScrollView>
)
