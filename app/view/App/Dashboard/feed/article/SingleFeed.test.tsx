import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import type { RichNode } from '@/api/types/content'

import { getActivityType } from './shareArticle'
import { SingleFeed } from './SingleFeed'

const ARTICLE = 'GET /api/v1/articles/:id'
const article = (content: object) => ({ id: 2, title: 'What a stock really is', content })

const finishes = () =>
  deviceLog.filter(
    ({ module, args }) => module === 'firebaseEvents' && args[0] === 'read_article_finish',
  )

test('an article counts as read once, when nine tenths of it were in view', async () => {
  await renderScreen(SingleFeed, { params: { id: 2 } })
  await screen.findByText('What a stock really is')
  const [page = screen.container] = screen.container.queryAll(
    ({ type }) => type === 'RCTScrollView',
  )
  deviceLog.length = 0

  const counts = []
  for (const y of [390, 400, 0, 500]) {
    await fireEvent.scroll(page, {
      nativeEvent: {
        layoutMeasurement: { height: 500 },
        contentOffset: { y },
        contentSize: { height: 1000 },
      },
    })
    counts.push(finishes().length)
  }
  expect(counts).toEqual([0, 1, 1, 1])
})

test.each<[string, RichNode | RichNode[], string]>([
  ['a text that has a type', { type: 'paragraph', text: 'Start early' }, 'Start early'],
  [
    'lists with paragraphs',
    [
      {
        type: 'orderedList',
        children: ['Choose', 'Wait'].map((text) => ({
          type: 'list-item',
          children: [{ type: 'paragraph', children: [{ text }] }],
        })),
      },
    ],
    '1.  Choose\n2.  Wait',
  ],
  [
    'a list within an entry',
    {
      type: 'unorderedList',
      children: [
        {
          type: 'list-item',
          children: [
            { type: 'paragraph', children: [{ text: 'Save' }] },
            { type: 'orderedList', children: [{ text: 'Weekly' }, { text: 'Monthly' }] },
          ],
        },
        { text: 'Invest' },
      ],
    },
    '•  Save\n1.  Weekly\n2.  Monthly\n•  Invest',
  ],
  ['an unknown kind', { type: 'heading', children: [{ text: 'In short' }] }, 'In short'],
])('an article can hold %s', async (_, content, expected) => {
  standIn.answer(ARTICLE, article(content))
  await renderScreen(SingleFeed, { params: { id: 2 } })
  expect(await screen.findByText(expected)).toBeOnTheScreen()
})

test('a link to an article on the web opens its page', async () => {
  standIn.answer(ARTICLE, article({ url: 'https://kova.example/stocks' }))
  await renderScreen(SingleFeed, { params: { id: 'article-2' } })
  await screen.findByRole('button', { name: 'Share' })
  const [frame] = screen.container.queryAll(({ props }) => props.src !== undefined)
  expect(frame?.props.src).toBe('https://kova.example/stocks')
})

test.each([
  ['net.whatsapp.WhatsApp.ShareExtension', 'whatsapp'],
  ['com.apple.UIKit.activity.Mail', ''],
  ['com.twitter.mail', 'twitter'],
])('%s is told as "%s"', (activityType, expected) => {
  expect(getActivityType(activityType)).toBe(expected)
})
