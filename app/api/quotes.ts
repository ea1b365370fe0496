type Quote = { quote: string; author: string }

const QUOTES: [Quote, ...Quote[]] = [
  { quote: 'An investment in knowledge pays the best interest.', author: 'Benjamin Franklin' },
  {
    quote: 'Do not save what is left after spending, but spend what is left after saving.',
    author: 'Warren Buffett',
  },
  { quote: 'Little by little, the bird builds its nest.', author: 'African proverb' },
  { quote: 'A penny saved is a penny earned.', author: 'English proverb' },
  {
    quote: 'Someone is sitting in the shade today because someone planted a tree a long time ago.',
    author: 'Warren Buffett',
  },
  {
    quote: 'If you want to go fast, go alone. If you want to go far, go together.',
    author: 'African proverb',
  },
  {
    quote: 'The best time to plant a tree was twenty years ago. The second best time is now.',
    author: 'Proverb',
  },
]

const DAY = 24 * 60 * 60 * 1000

/** Another one each day. */
export const useQuote = () => QUOTES[Math.floor(Date.now() / DAY) % QUOTES.length] ?? QUOTES[0]
