import { fireEvent, render, screen } from '@testing-library/react-native'

import { Text } from '@/components/primitives'

import { Screen } from './Screen'

test('the hint to scroll on shows until the end of the page is near', async () => {
  const onScroll = jest.fn()
  await render(
    <Screen preset="scroll" showScrollLabel onScroll={onScroll}>
      <Text>A long page</Text>
    </Screen>,
  )
  const [page = screen.container] = screen.container.queryAll(
    ({ type }) => type === 'RCTScrollView',
  )
  const scrollTo = (y: number) =>
    fireEvent.scroll(page, {
      nativeEvent: {
        layoutMeasurement: { height: 600 },
        contentOffset: { y },
        contentSize: { height: 2000 },
      },
    })
  const hint = () => screen.queryByRole('button', { name: 'Scroll For More' })

  expect(hint()).toBeOnTheScreen()
  await scrollTo(1350)
  expect(hint()).toBeNull()
  await scrollTo(1300)
  expect(hint()).toBeOnTheScreen()
  expect(onScroll).toHaveBeenCalledTimes(2)
})
