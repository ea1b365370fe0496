import { render, screen } from '@testing-library/react-native'

import { ImageCard } from './ImageCard'

test.each([
  [{ planType: 'Stocks Plan', changes: [2, -1.5] }, ['-1.50% today', 'Stocks']],
  [{ planType: 'Real Estate Plan', changes: [2, 0] }, ['+0.00% last month', 'Real Estate']],
  [{ planType: 'School Plan', changes: [2] }, ['Mixed']],
  [
    { planType: 'Stocks Plan', changes: [], isClosed: true, matureAt: '2024-03-05T10:00:00Z' },
    ['Closed', 'Closed on 5 March 2024'],
  ],
])('the plan %j shows %j', async ({ changes, ...plan }, texts) => {
  const returns = changes.map((percentChange) => ({
    percentChange,
    balance: 5,
    return: 0,
    currentEarning: 0,
    createdAt: '2024-01-01T00:00:00Z',
  }))
  await render(<ImageCard {...plan} returns={returns} header="Car" body="$5.00" hasTag showGains />)

  const shown = screen.getAllByText(/./).map(({ props }) => props.children)
  expect(shown.filter((text) => !['Car', '$5.00'].includes(text))).toEqual(texts)
})
