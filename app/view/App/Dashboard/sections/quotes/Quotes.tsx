import { ImageBackground } from 'react-native'

import { useQuote } from '@/api/quotes'
import { Icon } from '@/components/icons'
import { Bleed, Box, Divider, Text, Touchable } from '@/components/primitives'

import { shareQuote } from './shareQuote'

export function Quotes() {
  const quote = useQuote()

  return (
    <>
      <Bleed horizontal="m">
        <Divider my="s" />
      </Bleed>
      <ImageBackground
        source={require('@/assets/images/mesh.jpg')}
        imageStyle={{ width: '100%', height: '100%', borderRadius: 15 }}
        style={{ marginTop: 16, padding: 16 }}
      >
        <Text variant="button-15-bold" color="soft-tect" mt="s">
          TODAY'S QUOTE
        </Text>
        <Text my="s">{quote.quote}</Text>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <Text variant="button-15-bold" color="soft-tect">
            {quote.author}
          </Text>
          <Touchable aria-label="Share this quote" hitSlop={2} onPress={() => shareQuote(quote)}>
            <Icon name="share-circle-dark" size={40} />
          </Touchable>
        </Box>
      </ImageBackground>
    </>
  )
}
