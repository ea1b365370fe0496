import { render, screen } from '@testing-library/react-native'

import { Retry } from './Retry'

test('the screen’s own words come before the server’s', async () => {
  const error = { response: { data: { message: 'Try again tomorrow' } } }

  await render(<Retry text="No plans" error={error} onRetry={() => {}} />)
  expect(screen.getByText('No plans')).toBeOnTheScreen()

  await screen.rerender(<Retry text="" error={error} onRetry={() => {}} />)
  expect(screen.getByText('Try again tomorrow')).toBeOnTheScreen()
})
