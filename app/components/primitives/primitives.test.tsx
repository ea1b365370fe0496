import { render, screen } from '@testing-library/react-native'
import { ActivityIndicator, StyleSheet } from 'react-native'

import { Box, Text } from '@/components/primitives'

const styleOf = (name: string) => StyleSheet.flatten(screen.getByTestId(name).props.style)

test('tokens, numbers and custom values reach the style, and `style` wins', async () => {
  await render(
    <>
      <Box testID="box" mt="m" mx={-16} p={{ custom: 9.5 }} bg="red" style={[{ marginTop: 1 }]} />
      <Box testID="spinner" as={ActivityIndicator} color="primary" mr="s" />
    </>,
  )

  expect(styleOf('box')).toEqual({
    marginTop: 1,
    marginHorizontal: -16,
    padding: 9.5,
    backgroundColor: '#C92A2A',
  })
  expect(screen.getByTestId('spinner')).toHaveProp('color', '#04787F')
  expect(styleOf('spinner')).toMatchObject({ marginRight: 8 })
})

test('a text’s own values beat its variant, its lines grow along, text inside inherits', async () => {
  await render(
    <Text testID="outer" variant="header-h1-24-bold" fontSize={48}>
      $5 <Text testID="inner" fontWeight="500" />
    </Text>,
  )

  expect(styleOf('outer')).toMatchObject({ fontSize: 48, lineHeight: 60 })
  expect(styleOf('inner')).toEqual({ fontFamily: 'TomatoGrotesk-SemiBold' })
})
