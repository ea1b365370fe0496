import { fireEvent, render, screen } from '@testing-library/react-native'

import { DynamicModal } from './DynamicModal'

test('close icon, backdrop and back button ask the caller to close', async () => {
  const onToggle = jest.fn()
  const sheet = (isLocked: boolean) => (
    <DynamicModal
      isModalOpen
      toggleModalVisibility={onToggle}
      disableBackDropPress={isLocked}
      headerText="Confirm"
    />
  )
  await render(sheet(false))
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  await fireEvent.press(screen.getByTestId('backdrop'))
  expect(onToggle).toHaveBeenCalledTimes(2)

  await screen.rerender(sheet(true))
  await fireEvent.press(screen.getByTestId('backdrop'))
  expect(onToggle).toHaveBeenCalledTimes(2)
  await fireEvent(screen.getByLabelText('Confirm'), 'requestClose')
  expect(onToggle).toHaveBeenCalledTimes(3)
})
