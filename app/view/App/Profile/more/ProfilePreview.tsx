import { useNavigation } from '@react-navigation/native'

import { useUser } from '@/api/queries/user'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { paths } from '@/navigation/paths'
import { useAppSelector } from '@/store/hooks'
import { ProfileAvatar } from '@/view/App/Profile/ProfileAvatar'

/** Who is signed in, and the way to their profile. */
export function ProfilePreview() {
  const navigation = useNavigation()
  const { user } = useUser()
  const { type } = useAppSelector((state) => state.plan.investmentProfile)

  return (
    <Touchable
      style={{ flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 }}
      onPress={() =>
        navigation.navigate(
          ...paths.signedIn({ screen: 'ProfileStack', params: { screen: 'Profile' } }),
        )
      }
    >
      <ProfileAvatar size={70} pictureUrl={user?.profilePicUrl} investmentType={type} />
      <Box flex={1} alignItems="flex-start" gap={6}>
        <Text variant="body-17-regular" numberOfLines={1}>
          {user?.name}
        </Text>
        <Box minWidth={105} alignItems="center" px="s" py={5} bg="offWhite0003" borderRadius={20}>
          <Text variant="button-15-bold" color="primary">
            Edit Profile
          </Text>
        </Box>
      </Box>
      <Icon name="grey-arrow" size={14} />
    </Touchable>
  )
}
