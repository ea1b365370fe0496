import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'

import { Icon } from '@/components/icons'
import { Box, Circle, Text, Touchable } from '@/components/primitives'
import { colors, shadows } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { Gradient } from '@/platform/gradient'
import { AppConstants } from '@/services/config'

type Props = { hasVerifiedEmail: boolean; onHeight: (height: number) => void }

const LOCK = 40
/** Over which the rows pale before they reach the notice. */
const FADE = 32

/** Stands over the end of a list. */
export function VerificationNotice({ hasVerifiedEmail, onHeight }: Props) {
  const navigation = useNavigation()
  const [item, limit] = hasVerifiedEmail
    ? ['ID', `$${AppConstants.LIMIT_WITHOUT_ID}`]
    : ['email address', `$${AppConstants.LIMIT_WITHOUT_EMAIL}`]

  return (
    <Box
      pointerEvents="box-none"
      position="absolute"
      bottom={0}
      left={0}
      right={0}
      px="m"
      pt={FADE}
      pb="m"
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <Gradient
        pointerEvents="none"
        colors={['rgba(255, 255, 255, 0)', 'white', 'white']}
        locations={[0, 0.35, 1]}
        style={StyleSheet.absoluteFill}
      />
      <Touchable onPress={() => navigation.navigate(...paths.signedIn({ screen: 'IDStack' }))}>
        <Box
          flexDirection="row"
          alignItems="center"
          gap={12}
          px="m"
          pt={28}
          pb="m"
          bg="background"
          borderWidth={1}
          borderColor="offWhite0003"
          borderRadius="xl"
          boxShadow={shadows.card}
        >
          <Box flex={1}>
            <Text variant="links-15-bold">
              Verify your {item} to fund above {limit}
            </Text>
            <Text variant="body-13-regular" color="soft-tect">
              Without a verified {item}, you can’t fund above {limit} or withdraw your money.
            </Text>
          </Box>
          <Circle size={32} bg="offWhite0003">
            <Icon name="arrow-right" size={12} color={colors.primary} />
          </Circle>
        </Box>
        <Circle size={LOCK + 8} bg="background" position="absolute" top={-LOCK / 2 - 4} left={12}>
          <Icon name="lock-primary-3d" size={LOCK} />
        </Circle>
      </Touchable>
    </Box>
  )
}
