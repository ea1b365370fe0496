import { logCalls } from '@/platform/deviceLog.web'
import { askUser } from '@/platform/question.web'

import type { review as native } from './review'

export const review: typeof native = logCalls('review', {
  isAvailable: () => true,
  request: () => askUser('Rate the app', 'How do you like Kova?', 'Not now', 'Done'),
})
