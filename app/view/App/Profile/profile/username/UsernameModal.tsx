import { useIsFocused, useNavigation } from '@react-navigation/native'
import { Image } from 'react-native'

import { useUser } from '@/api/queries/user'
import { CloseUsernameIcon } from '@/components/icons'
import { ILLUSTRATION_IMAGES } from '@/components/illustrations/pictures'
import { Box, Circle, Text, Touchable } from '@/components/primitives'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { paths } from '@/navigation/paths'
import { Sheet } from '@/platform/sheet'

const TITLE = 'Introducing Usernames'

/** Invites whoever has no user name to choose one, once for each time that its page is built. */
export function UsernameModal() {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const { user } = useUser()
  const sheet = useSheetExit(true)

  const openUsername = () =>
    navigation.navigate(
      ...paths.signedIn({ screen: 'ProfileStack', params: { screen: 'CreateUsername' } }),
    )

  return (
    <Sheet
      visible={sheet.isOpen && isFocused && user !== undefined && !user.username}
      aria-label={TITLE}
      animationIn="fadeIn"
      animationOut="fadeOut"
      inDuration={300}
      outDuration={200}
      onBack={sheet.close}
      onBackdrop={sheet.close}
      onHidden={sheet.props.onDismiss}
    >
      <Box width="84%" maxWidth={340} alignSelf="center" style={{ marginVertical: 'auto' }}>
        <Box bg="background" borderRadius="xl" overflow="hidden">
          <Box bg="teal001" alignItems="center" py="m">
            <Image source={ILLUSTRATION_IMAGES.username} style={{ width: 144, height: 144 }} />
          </Box>
          <Box alignItems="center" px="l" pt="l" pb="s">
            <Text role="heading" variant="header-h2-20-bold" color="primary" textAlign="center">
              {TITLE}
            </Text>
            <Text color="soft-tect" textAlign="center" mt="s">
              You can now create and share your username with friends on Kova.
            </Text>
            <Touchable role="link" style={{ padding: 16 }} onPress={() => sheet.exit(openUsername)}>
              <Text variant="button-15-bold" color="primary">
                Get started
              </Text>
            </Touchable>
          </Box>
        </Box>
        <Touchable
          aria-label="Close"
          hitSlop={4}
          style={{ position: 'absolute', top: -12, left: -12 }}
          onPress={sheet.close}
        >
          <Circle size={36} bg="background">
            <CloseUsernameIcon width={30} height={30} />
          </Circle>
        </Touchable>
      </Box>
    </Sheet>
  )
}
