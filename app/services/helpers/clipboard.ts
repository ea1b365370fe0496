import { clipboard } from '@/platform/clipboard'
import { haptics } from '@/platform/haptics'

import { toTypeable } from './text'

export function copyToClipboard(text: string) {
  void clipboard.set(text).then((isCopied) => {
    if (isCopied) haptics.trigger('notificationSuccess')
  })
}

export const getFromClipboard = async () => toTypeable(await clipboard.get()).trim()
