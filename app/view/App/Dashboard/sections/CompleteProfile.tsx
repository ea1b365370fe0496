import { Image } from 'react-native'

import { Icon } from '@/components/icons'
import { ILLUSTRATION_IMAGES } from '@/components/illustrations/pictures'
import { Box, Text, Touchable } from '@/components/primitives'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { VerifyNumberModal } from '@/components/verify-number/VerifyNumberModal'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

import { useFirstLook } from './useFirstLook'

/** Shows as long as the user's phone number is not confirmed. */
export function CompleteProfile() {
  const { id, phoneNumberVerified } = useAppSelector(selectAppUser)
  const question = useSheetExit()
  const isFirstLook = useFirstLook()
  if (!id || phoneNumberVerified || isFirstLook) return null

  return (
    <>
      <Touchable onPress={question.open}>
        <Box
          flexDirection="row"
          alignItems="center"
          bg="offWhite0003"
          borderRadius="l"
          mb="l"
          px="m"
          py={12}
        >
          <Image source={ILLUSTRATION_IMAGES.lockOrange} style={{ width: 36, height: 36 }} />
          <Text variant="num-reg-15" flex={1} mx={12}>
            Complete your profile
          </Text>
          <Icon name="arrow-right" size={14} />
        </Box>
      </Touchable>
      <VerifyNumberModal sheet={question} />
    </>
  )
}
