import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import type { Article } from '@/api/types/content'

import { FeedCard } from './FeedCard'

const article: Article = {
  id: 7,
  public_id: 'dollars',
  title: 'Why dollars',
  tag: 'Saving',
  excerpt: '',
  created_at: '2024-03-04T22:50:00',
  background_image: '',
  is_zevezerid: true,
  content: [],
}

test.each([
  ['SingleFeed', { id: 7 }, { is_zevezerid: false, content: { url: 'https://kova.test' } }],
  ['SingleFeed', { id: 7 }, { content: [] }],
  ['ExternalLinks', { canShare: true }, { content: { url: 'https://kova.test' } }],
  ['ExternalLinks', { canShare: false }, { content: { url: '' } }],
])('opens %s with %j for %j', async (name, params, fields) => {
  const { opened } = await renderScreen(<FeedCard feed={{ ...article, ...fields }} />)

  await fireEvent.press(screen.getByRole('button', { name: /Why dollars/ }))

  expect(opened).toMatchObject([{ name, params }])
})

test('an article of last night is a day old', async () => {
  jest.useFakeTimers({ now: new Date('2024-03-05T09:00:00'), advanceTimers: true })
  await renderScreen(<FeedCard feed={article} />)

  expect(screen.getByText('a day ago')).toBeOnTheScreen()
})
