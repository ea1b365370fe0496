import { alert } from '@/platform/alert'

import type { shortNotice as native } from './shortNotice'

export const shortNotice: typeof native = { show: (text) => alert(text) }
