import { clipboard } from '@/platform/clipboard'
import { askUser } from '@/platform/question.web'

import type { share as native } from './share'

export const share: typeof native = {
  shareText: ({ title, message, url }) =>
    openSheet({ title, text: message, url }, () => clipboard.set(message)),
  shareFile: async (uri) => {
    const file = await (await fetch(uri)).blob()
    const { type } = file
    return openSheet(
      { title: 'Share this picture', files: [new File([file], 'kova.png', { type })] },
      () => navigator.clipboard.write([new ClipboardItem({ [type]: file })]),
    )
  },
}

/** The browser's own sheet. Those without one offer to copy. */
async function openSheet(data: ShareData, copy: () => Promise<unknown>) {
  if (!('canShare' in navigator && navigator.canShare(data))) {
    const shared = await askUser(data.title ?? '', data.text ?? '', 'Close', 'Copy')
    if (shared) await copy()
    return { shared }
  }

  try {
    await navigator.share(data)
    return { shared: true }
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return { shared: false }
    throw error
  }
}
