import { fireEvent, render, screen } from '@testing-library/react-native'

import { WebPage } from './webPage'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

const findPages = () => screen.container.queryAll(({ type }) => type === 'WebView')
const tell = (event: string) => Promise.all(findPages().map((page) => fireEvent(page, event)))

test.each(['error', 'renderProcessGone', 'contentProcessDidTerminate'])(
  'a page that has gone can be opened again: %s',
  async (event) => {
    await render(<WebPage uri="https://kova.example/terms" />)
    await tell(event)
    expect(findPages()).toEqual([])
    await fireEvent.press(screen.getByRole('button', { name: 'Retry' }))
    expect(findPages()).toMatchObject([
      { props: { source: { uri: 'https://kova.example/terms' } } },
    ])
  },
)
