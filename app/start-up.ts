import { fonts } from '@/components/theme/fonts'
import { alert } from '@/platform/alert'
import { appControl } from '@/platform/appControl'
import { attribution } from '@/platform/attribution'
import { crashReports } from '@/platform/crashReports'
import { device } from '@/platform/device'
import { errorReports } from '@/platform/errorReports'
import { fontFiles } from '@/platform/fontFiles'
import { splash } from '@/platform/splash'
import { EnvConfig } from '@/services/config'
import { initFreshChat } from '@/services/customer-chat'
import { hasFollowedLinks, noteFollowedLinks } from '@/services/followed-links'
import { getInactiveTimestamp, setAppsFlyerLinkState } from '@/services/settings-store'
import { store } from '@/store'
import { selectUserToken } from '@/store/user/selectors'

/** Everything that must stand before the first screen. */
export function startUp() {
  splash.keep()
  errorReports.init({
    dsn: EnvConfig.SENTRY_DSN,
    environment: device.bundleId?.includes('qa') ? 'QA' : 'production',
    debug: false,
    sessions: true,
    inDevelopment: true,
    beforeSend: (event) => (isNoise(event) ? null : event),
  })
  initFreshChat()

  attribution.setDomains([EnvConfig.ONE_LINK_DOMAIN])
  const lastLeft = getInactiveTimestamp()
  // Read at each start: a module runs when it is first used, and this one's note is for one start only.
  const isReloaded = hasFollowedLinks
  const listen = () =>
    attribution.onDeepLink(({ deepLinkStatus, data }) => {
      const path = data?.deep_link_value
      if (deepLinkStatus === 'NOT_FOUND' || !path) return
      // Who follows a new link leaves the app for it.
      if (isReloaded && getInactiveTimestamp() === lastLeft) return
      setAppsFlyerLinkState(path.startsWith('/') ? path : `/${path}`)
    })
  // Before the SDK starts: the link that installed the app comes at once.
  let stopListening = listen()
  attribution.start({
    devKey: EnvConfig.APPSFLYERS_DEV_KEY,
    appId: EnvConfig.APPSFLYERS_APP_ID,
    debug: false,
    conversionListener: true,
    deepLinkListener: true,
    trackingWaitSeconds: 20,
  })

  appControl.onScriptError(handleError)
  appControl.onNativeCrash((error) => handleError(error, false))

  return {
    /** For the root component, of which Android may draw a second one later. Gives its end. */
    listenToCampaigns: () => {
      stopListening()
      stopListening = listen()
      return stopListening
    },
    fontsLoaded: fontFiles.load(fonts).catch((error) => handleError(error, false)),
  }
}

export function handleError(error: unknown, isFatal: boolean) {
  if (!error) return
  crashReports.record(error)
  errorReports.capture(error)
  if (!isFatal) return

  alert(
    'Hmmm!',
    "That's odd and unexpected. Please restart to continue.",
    [{ text: 'Reload', onPress: reload }],
    { cancelable: false, outlivesSession: true },
  )
}

function reload() {
  // Whoever is signed in has seen where the links lead.
  if (selectUserToken(store.getState())) noteFollowedLinks()
  appControl.restart()
}

function isNoise(event: { environment?: string; message?: string }) {
  return (
    event.environment === 'development' ||
    Boolean(event.message?.includes('ViewPropTypes will be removed'))
  )
}
