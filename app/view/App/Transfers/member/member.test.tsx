import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { TextInput } from 'react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { ChooseRecipient } from './ChooseRecipient'
import { ToKovaUser } from './ToKovaUser'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('money goes to the member in the field, not to one whose answer comes late, nor to oneself', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus')
  const { opened } = await renderScreen(ChooseRecipient)
  const field = screen.getByPlaceholderText('Enter username or email')

  await fireEvent.changeText(field, 'ada_obi')
  await fireEvent(screen.getByRole('button', { name: 'Continue' }), 'focus')
  await press('Continue')
  expect(await screen.findByText('You cannot send money to yourself')).toBeOnTheScreen()
  // The button is shut, and would take the focus with it.
  expect(focus).toHaveBeenCalledTimes(1)
  expect(opened).toEqual([])

  const release = standIn.holdAnswer('GET /api/v1/users/:id')
  await fireEvent.changeText(field, 'bola@example.com')
  await fireEvent(field, 'blur')
  await fireEvent.changeText(field, 'kwame_m')
  await press('Continue')
  release()
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: 'ToKovaUser', params: { recipient: { id: 3 } } }]),
  )
})

test('what is confirmed is what is sent', async () => {
  const { id, firstName, lastName, email } = findMember(3).profile
  const recipient = { id, firstName, lastName, email }
  const { opened } = await renderScreen(ToKovaUser, { params: { recipient } })

  await fireEvent.changeText(await screen.findByLabelText('Amount in USD'), '12.345')
  await press('Next')
  expect(await screen.findByText(/\$12\.35/)).toBeOnTheScreen()
  await press('Continue')
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: 'SendToKovaUserPin', params: { amount: 12.35 } }]),
  )
})
