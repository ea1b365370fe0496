import { Image } from 'react-native'

import { ILLUSTRATION_IMAGES } from '@/components/illustrations/pictures'
import { Box, Text } from '@/components/primitives'

type Props = {
  picture: Exclude<keyof typeof ILLUSTRATION_IMAGES, 'toArray'>
  title: string
  text: string
}

/** Says how things stand with a card, in the middle of a page. */
export const CardNotice = ({ picture, title, text }: Props) => (
  <Box flexGrow={1} alignItems="center" justifyContent="center" p="l">
    <Image
      source={ILLUSTRATION_IMAGES[picture]}
      resizeMode="contain"
      style={{ width: 171, height: 107 }}
    />
    <Text role="heading" variant="header-h1-24-bold" textAlign="center" mt="l">
      {title}
    </Text>
    <Text color="soft-tect" textAlign="center" mt="s" maxWidth={300}>
      {text}
    </Text>
  </Box>
)
