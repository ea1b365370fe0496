import { fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Button } from 'react-native'

import { renderScreen } from '@/../test/renderScreen'

import { OnboardingSeries } from './OnboardingSeries'

function Visits() {
  const [visit, setVisit] = useState(0)
  return (
    <>
      <Button title="Come back" onPress={() => setVisit(visit + 1)} />
      <OnboardingSeries key={visit} />
    </>
  )
}

const starts = () =>
  deviceLog
    .filter(({ module, args }) => module === 'firebaseEvents' && args[0] === 'video_start')
    .map(({ args }) => (args[1] as Record<string, unknown>).video_title)

test('the series begins at its first video, and later where it was left', async () => {
  deviceLog.length = 0
  await renderScreen(<Visits />)
  expect(await screen.findByText('1/5')).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button', { name: /^Save for a goal/ }))
  expect(screen.getByText('3/5')).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button', { name: 'Come back' }))
  expect(screen.getByText('3/5')).toBeOnTheScreen()
  expect(starts()).toEqual(['Welcome', 'Save for a goal'])
})
