import { useNavigation } from '@react-navigation/native'

import { useUser } from '@/api/queries/user'
import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { NotificationBell } from '@/components/notification-bell/NotificationBell'
import { Box, Text } from '@/components/primitives'
import { getComputedWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { Bones } from '@/platform/bones'
import { AppConstants } from '@/services/config'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

import { useGreeting } from './useGreeting'

export function HomeHeader() {
  const navigation = useNavigation()
  const { requestStatus } = useUser()
  // Known before the profile has loaded, unless this is the first sign-in on the phone.
  const { username, firstName } = useAppSelector(selectAppUser)
  const name = username || firstName
  const greeting = useGreeting()

  return (
    <Box flexDirection="row" alignItems="center" py={20}>
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap={4}>
          <Text color="soft-tect" fontSize={getComputedWidth(15)} numberOfLines={1} flexShrink={1}>
            {greeting.msg}
          </Text>
          <Icon name={greeting.icon} size={18} />
        </Box>
        <Bones
          isLoading={!name && requestStatus === 'pending'}
          layout={[{ key: 'name', width: 100, height: 15, marginTop: 6, marginBottom: 5 }]}
        >
          <Text variant="header-20-reg" numberOfLines={1}>
            {name || (requestStatus === 'failed' ? ' ' : 'Zaduv')}
          </Text>
        </Bones>
      </Box>
      <Button
        preset="secondary"
        hitSlop={2}
        style={{ height: 40, borderRadius: 20, padding: 0, paddingHorizontal: 12 }}
        onPress={() => navigation.navigate(...paths.signedIn({ screen: 'AffiliateProgramStack' }))}
      >
        <Text variant="button-14-medium" color="primary" fontSize={getComputedWidth(14)}>
          Earn {AppConstants.AFFILIATE_BONUS}% bonus
        </Text>
      </Button>
      <NotificationBell
        color={colors.black}
        onNavigate={() => navigation.navigate(...paths.signedIn({ screen: 'Notifications' }))}
      />
    </Box>
  )
}
