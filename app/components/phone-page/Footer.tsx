import type { ComponentProps } from 'react'
import { ZoomIn } from 'react-native-reanimated'

import { SpringBox } from '@/components/animated/SpringBox'
import { Box, Divider, Text, Touchable } from '@/components/primitives'
import { links } from '@/platform/links'
import { quietly } from '@/platform/quietly'
import { EnvConfig } from '@/services/config'

export const Footer = (props: ComponentProps<typeof SpringBox>) => (
  <SpringBox
    alignItems="center"
    alignSelf="stretch"
    mt={10}
    delayFactor={1}
    entering={ZoomIn}
    {...props}
  >
    <CustomerCareFooter />
    <PhoneNumberFooter />
  </SpringBox>
)

export function CustomerCareFooter() {
  const { CONTACT_EMAIL } = EnvConfig
  return (
    // All of it, since the address alone is too low for a thumb.
    <Touchable
      role="link"
      style={{ alignSelf: 'stretch', alignItems: 'center' }}
      onPress={() => quietly(() => links.open(`mailto:${CONTACT_EMAIL}`))}
    >
      <FooterText>
        If you encounter any problems during this process, please email us at{' '}
        <Text color="primary" textDecorationLine="underline">
          {CONTACT_EMAIL}
        </Text>
      </FooterText>
    </Touchable>
  )
}

export const PhoneNumberFooter = () => (
  <FooterText>
    We verify your phone number in order to tailor your Kova experience to the right country or
    region.
  </FooterText>
)

const FooterText = ({ children }: ComponentProps<typeof Text>) => (
  <Box width="90%" py={12}>
    <Divider mb={12} />
    <Text variant="body-13-regular" color="soft-tect" textAlign="center">
      {children}
    </Text>
  </Box>
)
