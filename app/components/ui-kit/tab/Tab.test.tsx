import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { Tab } from './Tab'

test.each([
  [false, [1, 0]],
  [true, [1]],
])('with presses disabled: %s, the tabs shown are %j', async (disableTabPress, shown) => {
  const getCurrentIndex = jest.fn()
  await render(
    <Tab
      routes={[
        { key: 'plans', title: 'plans' },
        { key: 'portfolio', title: 'portfolio' },
      ]}
      components={[
        { key: 'plans', component: <Text>Your plans</Text> },
        { key: 'portfolio', component: <Text>Your portfolio</Text> },
      ]}
      customIndex={1}
      disableTabPress={disableTabPress}
      getCurrentIndex={getCurrentIndex}
    />,
  )

  // Pages next to the first one are built a moment later.
  await screen.findByText('Your plans', { includeHiddenElements: true })
  await fireEvent.press(screen.getByRole('tab', { name: 'plans' }))

  expect(getCurrentIndex.mock.calls.flat()).toEqual(shown)
})
