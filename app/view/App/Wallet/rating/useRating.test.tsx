import { fireEvent, screen } from '@testing-library/react-native'
import { Button } from 'react-native'

import { renderScreen } from '@/../test/renderScreen'
import { useUser } from '@/api/queries/user'
import { setLastRatingDate } from '@/services/settings-store'

import { useRating } from './useRating'

const DAY = 86_400_000
const onShown = jest.fn()

function Page() {
  const { user } = useUser()
  const { showRating } = useRating()
  return <Button title={`Thank you, ${user?.firstName}`} onPress={() => showRating(onShown)} />
}

test.each([
  { age: 30, answer: true, shown: 0 },
  { age: 31, answer: true, shown: 1 },
  { age: 31, answer: false, shown: 0 },
  { age: 99, lastAsked: 7, answer: true, shown: 0 },
  { age: 99, lastAsked: 8, answer: true, shown: 1 },
])('who is asked to rate the app: %j', async ({ age, lastAsked, answer, shown }) => {
  onShown.mockClear()
  deviceAnswers.review = { request: async () => answer }
  // Bola signs up when the server starts, which is now.
  jest.useFakeTimers({ now: Date.now() + age * DAY, advanceTimers: true })
  setLastRatingDate(lastAsked ? new Date(Date.now() - lastAsked * DAY).toISOString() : '')

  await renderScreen(<Page />, { userId: 2 })
  await fireEvent.press(await screen.findByText('Thank you, Bola'))
  expect(onShown).toHaveBeenCalledTimes(shown)
})
