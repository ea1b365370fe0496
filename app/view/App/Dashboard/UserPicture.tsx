import { Icon } from '@/components/icons'
import { type BoxProps, Circle } from '@/components/primitives'
import { RemoteImage } from '@/platform/remoteImage'
import { useAppSelector } from '@/store/hooks'
import { selectUserAvatar } from '@/store/user/selectors'

/** Of the signed-in user, in a circle. */
export function UserPicture(props: BoxProps & { size: number }) {
  const picture = useAppSelector(selectUserAvatar)

  return (
    <Circle overflow="hidden" {...props}>
      {picture ? (
        <RemoteImage source={{ uri: picture }} style={{ width: '100%', height: '100%' }} />
      ) : (
        <Icon name="account-icon" size={props.size} />
      )}
    </Circle>
  )
}
