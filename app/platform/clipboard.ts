import * as Clipboard from 'expo-clipboard'

/** Neither call rejects. */
export const clipboard = {
  set: (text: string) => Clipboard.setStringAsync(text).catch(() => false),
  get: () => Clipboard.getStringAsync().catch(() => ''),
}
