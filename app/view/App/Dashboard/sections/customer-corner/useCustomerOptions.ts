import { useNavigation } from '@react-navigation/native'

import { paths } from '@/navigation/paths'
import { showConversationList } from '@/services/customer-chat'

export function useCustomerOptions() {
  const navigation = useNavigation()

  return [
    {
      title: 'Contact Us',
      subtitle: 'Chat with a member of our customer success team.',
      iconName: 'chat-circle',
      onPress: showConversationList,
    },
    {
      title: 'Kova Onboarding Series',
      subtitle: 'Watch our onboarding videos to get started',
      iconName: 'play-circle',
      onPress: () => navigation.navigate(...paths.signedIn({ screen: 'OnboardingSeries' })),
    },
  ]
}
