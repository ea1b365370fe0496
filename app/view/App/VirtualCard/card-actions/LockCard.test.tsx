import { useNavigation } from '@react-navigation/native'
import { act, fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { Button } from '@/components/buttons/Button'
import { createStack } from '@/navigation/createStack'

import { LockCard } from './LockCard'

const Stack = createStack()

function Card() {
  const navigation = useNavigation()
  return <Button text="Lock" onPress={() => navigation.navigate('LockCard' as never)} />
}

const CALL = 'PATCH /api/v1/cards/:id/:action'

async function lock() {
  await renderScreen(
    <Stack.Navigator>
      <Stack.Screen name="Card" component={Card} />
      <Stack.Screen name="LockCard" component={LockCard} />
    </Stack.Navigator>,
  )
  await fireEvent.press(await screen.findByRole('button', { name: 'Lock' }))
  await fireEvent.changeText(await screen.findByLabelText('Password'), 'Passw0rd!')
  await fireEvent.press(await screen.findByRole('button', { name: 'Lock card', disabled: false }))
}

test('the page stays until the card is locked, and then leads back', async () => {
  const release = standIn.holdAnswer(CALL)
  await lock()
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }))
  expect(screen.getByLabelText('Password')).toBeOnTheScreen()

  await act(async () => release())
  expect(await screen.findByRole('button', { name: 'Lock' })).toBeOnTheScreen()
})

test('a lock whose answer got lost counts all the same', async () => {
  standIn.garble(CALL)
  await lock()
  expect(await screen.findByRole('button', { name: 'Lock' })).toBeOnTheScreen()
})
