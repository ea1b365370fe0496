import { useNavigation } from '@react-navigation/native'

import { useUser } from '@/api/queries/user'
import { Button } from '@/components/buttons/Button'
import { Glyph } from '@/components/icons'
import { Box, Divider as Line, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { ProfileAvatar } from '@/view/App/Profile/ProfileAvatar'

export function UserInfo() {
  const { user } = useUser()

  return (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <ProfileAvatar size={42} pictureUrl={user?.profilePicUrl} />
      <Box flex={1}>
        <Text numberOfLines={1}>{user?.name}</Text>
        <Text variant="body-13-regular" color="soft-tect" numberOfLines={1}>
          {user?.email}
        </Text>
      </Box>
    </Box>
  )
}

export const Divider = () => <Line color="lightStroke" my={20} />

/** Says why the account cannot be deleted, and leads to the plans that may hold the money. */
export function WarningScreen({ warningText }: { warningText: string }) {
  const navigation = useNavigation()

  return (
    <>
      <UserInfo />
      <Divider />
      <Box flexDirection="row" gap={5} p={10} borderRadius="m" bg="lightRed">
        <Glyph name="ios-information-circle-outline" size={20} color={colors.red} />
        <Text flex={1}>{warningText}</Text>
      </Box>
      <Button
        preset="secondary"
        text="Go to plans"
        style={{ marginTop: 10 }}
        onPress={() => navigation.navigate(...paths.plansTab)}
      />
    </>
  )
}
