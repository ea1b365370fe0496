import { clipboard } from '@/platform/clipboard'
import { haptics } from '@/platform/haptics'

export function copyToClipboard(text: string) {
  void clipboard.set(text).then((isCopied) => {
    if (isCopied) haptics.trigger('notificationSuccess')
  })
}

export const getFromClipboard = () => clipboard.get()
