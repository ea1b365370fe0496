import { useNavigation } from '@react-navigation/native'

import { OptionRow } from '@/components/option-row/OptionRow'
import { Box, Divider } from '@/components/primitives'
import { paths } from '@/navigation/paths'
import { showConversationList } from '@/services/customer-chat'

import { SectionTitle } from './SectionTitle'

export function CustomerCorner() {
  const navigation = useNavigation()

  return (
    <Box>
      <SectionTitle title="Customer Corner" />
      <Divider />
      <OptionRow
        iconName="chat-circle"
        name="Contact Us"
        description="Chat with a member of our customer success team."
        onPress={() => showConversationList()}
      />
      <Divider />
      <OptionRow
        iconName="play-circle"
        name="Kova Onboarding Series"
        description="Watch our onboarding videos to get started"
        onPress={() => navigation.navigate(...paths.signedIn({ screen: 'OnboardingSeries' }))}
      />
    </Box>
  )
}
