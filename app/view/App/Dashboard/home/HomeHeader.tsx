import { useNavigation } from '@react-navigation/native'

import { useUser } from '@/api/queries/user'
import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { Bones } from '@/platform/bones'
import { AppConstants } from '@/services/config'
import { NotificationBell } from '@/view/App/Dashboard/notification-bell/NotificationBell'

import { useGreeting } from './useGreeting'

export function HomeHeader() {
  const navigation = useNavigation()
  const { user, requestStatus } = useUser()
  const greeting = useGreeting()

  return (
    <Box flexDirection="row" alignItems="center" py="m">
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center">
          <Text color="soft-tect">{greeting.msg}</Text>
          <Icon name={greeting.icon} size={18} />
        </Box>
        <Bones
          isLoading={requestStatus === 'pending'}
          layout={[{ key: 'name', width: 100, height: 15, marginTop: 6, marginBottom: 5 }]}
        >
          <Text variant="header-20-reg" numberOfLines={1}>
            {user?.username || user?.firstName || 'Zaduv'}
          </Text>
        </Bones>
      </Box>
      <Button
        preset="secondary"
        text={`Earn ${AppConstants.AFFILIATE_BONUS}% bonus`}
        style={{ height: 40, borderRadius: 20, paddingHorizontal: 12 }}
        textStyle={{ fontSize: 14 }}
        onPress={() => navigation.navigate(...paths.signedIn({ screen: 'AffiliateProgramStack' }))}
      />
      <NotificationBell
        color={colors.black}
        onNavigate={() => navigation.navigate(...paths.signedIn({ screen: 'Notifications' }))}
      />
    </Box>
  )
}
