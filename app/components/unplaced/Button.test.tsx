import { fireEvent, render, screen } from '@testing-library/react-native'

import { Button } from './Button'

test.each([
  [{ isLoading: true }, 1],
  [{ disabled: true }, 0],
  [{ isLoading: true, disabled: true }, 0],
])('a press with %j is reported %d times', async (state, times) => {
  const onPress = jest.fn()
  await render(
    <Button onPress={onPress} {...state}>
      Pay
    </Button>,
  )

  await fireEvent.press(screen.getByRole('button', { name: 'Pay' }))

  expect(onPress).toHaveBeenCalledTimes(times)
})
