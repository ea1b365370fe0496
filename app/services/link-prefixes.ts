import { EnvConfig } from '@/services/config'

/** What the app's own links begin with: its scheme, the web app and the website. */
export const deepLinkingPrefixes = [
  'kovafund://',
  EnvConfig.WEB_APP_ORIGIN,
  EnvConfig.WEBSITE_BASE_URL,
]
