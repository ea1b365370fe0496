import type { Article } from '@/api/types/content'
import { alert } from '@/platform/alert'
import { share } from '@/platform/share'
import { logEvent } from '@/services/analytics'
import { EnvConfig } from '@/services/config'

const DESTINATIONS = [
  ['whatsapp', 'whatsapp'],
  ['twitter', 'twitter'],
  ['instagram', 'instagram'],
  ['mail', 'email'],
  ['copy', 'copy_link'],
] as const

/** Where something was shared to, by what the phone calls it. */
export const getActivityType = (activityType: string) =>
  DESTINATIONS.find(([part]) => activityType.includes(part))?.[1] ?? ''

export async function shareArticle({ title, public_id }: Article) {
  const url = `${EnvConfig.WEBSITE_BASE_URL}/feed/${public_id}`
  try {
    const outcome = await share.shareText({
      title,
      message: `${title}\nRead more here - ${url}`,
      url,
      dialogTitle: 'Share this Feed',
    })
    if (!outcome.shared || !outcome.activityType) return
    logEvent('share_feed_article', {
      article_title: title,
      share_destination: getActivityType(outcome.activityType),
    })
  } catch {
    alert('Error', 'Something went wrong, please try again')
  }
}
