import { shareAsync } from 'expo-sharing'
import { Platform, Share, type ShareContent, type ShareOptions } from 'react-native'

type Outcome = { shared: true; activityType?: string } | { shared: false }
type SharedText = { title: string; message: string; url?: string; dialogTitle?: string }

/** Both calls reject when no share sheet opens. Only iPhones tell that the user left it. */
export const share = {
  shareText: ({ dialogTitle, ...content }: SharedText) => openSheet(content, { dialogTitle }),
  shareFile: async (uri: string): Promise<Outcome> => {
    if (Platform.OS === 'ios') return openSheet({ url: uri })
    await shareAsync(uri)
    return { shared: true }
  },
}

async function openSheet(content: ShareContent, options?: ShareOptions): Promise<Outcome> {
  const { action, activityType } = await Share.share(content, options)
  return action === Share.dismissedAction
    ? { shared: false }
    : { shared: true, activityType: activityType ?? undefined }
}
