import { Image } from 'react-native'

import { useUser } from '@/api/queries/user'
import { Button } from '@/components/buttons/Button'
import { ILLUSTRATION_IMAGES } from '@/components/illustrations/pictures'
import { formatPhoneNumber } from '@/components/money-format/money'
import { Box, Text } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { Sheet } from '@/platform/sheet'

import { useVerifyPhoneNumber } from './useVerifyPhoneNumber'

type Props = { isVisible: boolean; close: () => void }

/** Asks whether the number of the profile is still the user's. */
export function VerifyNumberModal({ isVisible, close }: Props) {
  const { user } = useUser()
  const { changeNumber, verifyNumber, verificationLoading } = useVerifyPhoneNumber({ off: close })
  if (!user) return null

  return (
    <Sheet
      visible={isVisible}
      aria-label="Is this still your number?"
      onBack={close}
      onBackdrop={close}
    >
      <Box bg="background" m="m" p="l" borderRadius="xl" alignItems="center">
        <Box
          bg="teal004"
          borderRadius="l"
          width={getComputedWidth(75)}
          height={getComputedHeight(81)}
          alignItems="center"
          justifyContent="center"
        >
          <Image source={ILLUSTRATION_IMAGES.lockTeal} style={{ width: 48, height: 48 }} />
        </Box>
        <Text role="heading" variant="header-h2-20-medium" textAlign="center" mt="l">
          Is this still your number?
        </Text>
        <Text color="soft-tect" textAlign="center" mt="s" mb="l">
          Kindly verify that{' '}
          <Text variant="header-h3-18-reg" color="neutral-dark-mode">
            {formatPhoneNumber(user.phone, user.phoneCountryCode)}
          </Text>{' '}
          is still your number.
        </Text>
        <Button
          preset="secondary"
          text="No, change number"
          onPress={changeNumber}
          style={{ alignSelf: 'stretch' }}
        />
        <Button
          text="Yes, this is still my number"
          isLoading={verificationLoading}
          onPress={verifyNumber}
          style={{ alignSelf: 'stretch', marginTop: 12 }}
        />
      </Box>
    </Sheet>
  )
}
