import type { Article, RichElement, RichNode } from '@/api/types/content'
import type { CampaignRow } from '@/api/types/wire'

import { daysAgo, fileUrl } from './values'

const element = (type: string, ...children: RichNode[]): RichElement => ({ type, children })
const paragraph = (text: string) => element('paragraph', { text })
const item = (text: string) => element('list-item', { text })

const EVERY_KIND: RichNode[] = [
  element(
    'paragraph',
    { text: 'Text can be ' },
    { text: 'bold', bold: true },
    { text: ', ' },
    { text: 'italic', italic: true },
    { text: ', ' },
    { text: 'underlined', underline: true },
    { text: ', ' },
    { text: 'struck through', strikethrough: true },
    { text: ' or ' },
    { type: 'link', href: '{origin}/files/more.png', children: [{ text: 'a link' }] },
    { text: '.' },
  ),
  element('blockquote', { text: 'Small amounts, saved often, grow large.' }),
  { text: 'Time in the market beats timing the market.', type: 'blockquote' },
  { type: 'image', url: fileUrl('chart.png'), children: [{ text: '' }] },
  element('unorderedList', item('Save a little every week'), item('Spread it over many assets')),
  element('orderedList', item('Choose a plan'), item('Add money'), item('Wait')),
  element('alignCenter', { text: 'In the middle' }),
  element('alignLeft', { text: 'On the left' }),
  element('alignRight', { text: 'On the right' }),
  element('heading', { text: 'In short' }),
  paragraph('Start early and keep going.'),
]

const TITLES = [
  'Five habits of people who save well',
  'What a stock really is',
  'How rent becomes income',
  'Why interest on interest matters',
  'Your first plan in three steps',
  'Dollars or local currency?',
  'How to set a goal that you will reach',
  'When markets fall',
  'Bonds in plain words',
  'Saving as a couple',
  'An emergency fund, and how large',
  'School fees without a headache',
  'Reading a return chart',
  'What risk means for you',
  'Money talks with your parents',
  'Planning a wedding on a budget',
  'Three scams, and how to spot them',
  'The power of a weekly ten dollars',
  'Paying yourself first',
  'From rent to your own home',
  'Retiring earlier than you think',
  'Spreading your money',
  'Welcome to Kova',
]

function contentOf(position: number): Article['content'] {
  if (position < 3) return EVERY_KIND
  // On the web.
  if (position < 5) return { url: fileUrl(`article-${position + 1}.png`) }
  return [
    paragraph('Money that works for you starts with a small step and a clear aim.'),
    paragraph('Write down what you want to reach, and by when. The rest is patience.'),
  ]
}

/** Newest first. */
export const ARTICLES: Article[] = TITLES.map((title, position) => ({
  id: position + 1,
  public_id: `article-${position + 1}`,
  title,
  tag: ['Saving', 'Investing', 'Life'][position % 3] ?? '',
  excerpt: 'A short read on money and how to make more of it.',
  created_at: daysAgo(1 + position * 4),
  background_image: fileUrl(`article-${position + 1}.png`),
  is_zevezerid: position === 3 || position === 4,
  content: contentOf(position),
}))

export const HIGHLIGHTED_ARTICLE = ARTICLES[0]

const campaign = (
  id: string,
  campaign_type: CampaignRow['campaign_type'],
  title: string,
  description: string,
  addresses: Partial<CampaignRow>,
): CampaignRow => ({
  id,
  title,
  description,
  created_at: daysAgo(Number(id)),
  campaign_type,
  thumbnail_url: fileUrl(`campaign-${id}.png`),
  article_url: '',
  media_url: '',
  ...addresses,
})

export const CAMPAIGNS = [
  campaign('1', 'video', 'See how it works', 'Investing in one minute', {
    media_url: fileUrl('campaign.mp4'),
  }),
  campaign('2', 'article', 'Read of the week', 'Five habits of people who save well', {
    article_url: fileUrl('article-1.png'),
  }),
  campaign('3', 'image', 'Invite a friend', 'You both get a bonus', {
    media_url: fileUrl('campaign-3.png'),
  }),
]
