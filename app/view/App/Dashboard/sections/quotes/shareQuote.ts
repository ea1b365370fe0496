import { quietly } from '@/platform/quietly'
import { share } from '@/platform/share'
import { EnvConfig } from '@/services/config'

export function shareQuote({ quote, author }: { quote: string; author: string }) {
  const url = `https://${EnvConfig.ONE_LINK_DOMAIN}`
  quietly(() =>
    share.shareText({
      title: quote,
      message: `"${quote}"- ${author}\n\nStart investing with Kovafund\nDownload the app here ${url}`,
      url,
      dialogTitle: 'Share this Quote',
    }),
  )
}
