import { fireEvent, render, screen } from '@testing-library/react-native'

import { NewButton } from '@/components/buttons'

test.each([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ isLoading: true }, 0],
])('a press with %j is reported %d times', async (state, times) => {
  const onPress = jest.fn()
  await render(<NewButton text="Pay" onPress={onPress} {...state} />)

  await fireEvent.press(screen.getByRole('button', { name: 'Pay' }))

  expect(onPress).toHaveBeenCalledTimes(times)
})
