import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Alert } from 'react-native'

import { alert, AlertHost } from '@/platform/alert'

import { alert as nativeAlert, endAlerts } from './alert'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('alerts wait for their turn, and each is answered once', async () => {
  const handleDelete = jest.fn()
  await render(<AlertHost />)
  await act(async () => {
    alert('Delete Plan', 'Are you sure?', [{ text: 'Yes', onPress: handleDelete }, { text: 'No' }])
    alert('Good to know')
  })
  expect(screen.queryByText('Good to know')).toBeNull()

  await press('Yes')
  expect(screen.queryByText('Delete Plan')).toBeNull()
  expect(handleDelete).toHaveBeenCalledTimes(1)

  await press('OK')
  expect(screen.queryByText('Good to know')).toBeNull()
})

test.each([{ cancelable: true }, { cancelable: false }])(
  'Escape closes an alert only if it may: %o',
  async ({ cancelable }) => {
    await render(<AlertHost />)
    await act(async () => alert('Hmmm!', 'Please restart.', [{ text: 'Reload' }], { cancelable }))

    await act(async () => screen.root?.props.onRequestClose?.())
    expect(screen.queryByText('Hmmm!') === null).toBe(cancelable)
  },
)

test.each([
  { options: undefined, answers: 0 },
  { options: { outlivesSession: true }, answers: 1 },
])('what a phone still asks after the session has no effect: %o', ({ options, answers }) => {
  const dialog = jest.spyOn(Alert, 'alert').mockReturnValue()
  const handleDecline = jest.fn()
  nativeAlert('Decline gift?', undefined, [{ text: 'Yes', onPress: handleDecline }], options)
  endAlerts()
  dialog.mock.lastCall?.[2]?.[0]?.onPress?.()
  expect(handleDecline).toHaveBeenCalledTimes(answers)
})
