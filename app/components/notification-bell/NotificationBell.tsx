import { BellIcon } from '@/components/icons'
import { Circle, Text, Touchable } from '@/components/primitives'
import { useAppSelector } from '@/store/hooks'

type Props = { color: string; onNavigate: () => void }

export function NotificationBell({ color, onNavigate }: Props) {
  const notifications = useAppSelector((state) => state.serverNotifications.userNotifications.data)
  const count = notifications.filter(({ status }) => status === 'unread').length

  return (
    <Touchable
      aria-label={count > 0 ? `Notifications, ${count} unread` : 'Notifications'}
      hitSlop={1}
      style={{ width: 42, height: 42, alignItems: 'center', justifyContent: 'center' }}
      onPress={onNavigate}
    >
      <BellIcon width={20} height={22} iconColor={color} />
      {count > 0 && (
        <Circle size={20} bg={{ custom: '#EB5757' }} position="absolute" top={0} right={0}>
          <Text variant="label-10" color="white">
            {count > 9 ? '9+' : count}
          </Text>
        </Circle>
      )}
    </Touchable>
  )
}
