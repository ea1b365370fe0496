export {
  appsFlyerAnalytics,
  cleverTapAnalytics,
  facebookAnalytics,
  firebaseAnalytics,
  sentryAnalytics,
} from './adapters'
export {
  handleAnalyticsAuthentication,
  logEvent,
  requestTrackingTransparency,
  setUserProperties,
  tagScreenName,
} from './facade'
