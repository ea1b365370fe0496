import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Button, Text } from 'react-native'

import { Sheet } from './sheet'

function Page({ onHidden }: { onHidden: () => void }) {
  const [isOpen, setIsOpen] = useState(false)
  const toggle = () => setIsOpen(!isOpen)

  return (
    <>
      <Button title="Open" onPress={toggle} />
      <Sheet visible={isOpen} onBackdrop={toggle} onHidden={onHidden}>
        <Button title="Done" onPress={toggle} />
        <Text>Terms</Text>
      </Sheet>
    </>
  )
}

test('each way of closing reports once that the sheet is gone', async () => {
  const contentWhenHidden: unknown[] = []
  await render(<Page onHidden={() => contentWhenHidden.push(screen.queryByText('Terms'))} />)

  const waysToClose = [
    () => fireEvent.press(screen.getByRole('button', { name: 'Done' })),
    () => fireEvent.press(screen.getByTestId('backdrop')),
  ]
  for (const [closings, close] of waysToClose.entries()) {
    await fireEvent.press(screen.getByRole('button', { name: 'Open' }))
    expect(contentWhenHidden).toHaveLength(closings)
    await close()
    await waitFor(() => expect(screen.queryByText('Terms')).toBeNull())
  }
  expect(contentWhenHidden).toEqual([null, null])
})

test('a sheet waits until another has left, since an iPhone would never show it', async () => {
  const sheets = (open: string) =>
    ['First', 'Second'].map((name) => (
      <Sheet key={name} visible={name === open}>
        <Text>{name}</Text>
        {/* One that stands in a sheet shows over it. */}
        <Sheet visible>
          <Text>Above the {name}</Text>
        </Sheet>
      </Sheet>
    ))
  await render(<>{sheets('First')}</>)
  expect(screen.getByText('Above the First')).toBeOnTheScreen()

  await screen.rerender(<>{sheets('Second')}</>)
  await waitFor(() => expect(screen.getByText('Above the Second')).toBeOnTheScreen())
  expect(screen.queryByText('First')).toBeNull()
})
