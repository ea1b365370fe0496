import Constants from 'expo-constants'

const setAtBuild: Record<string, string> = Constants.expoConfig?.extra ?? {}

const WEB_APP_ORIGIN = setAtBuild.WEB_APP_ORIGIN || 'https://app.kovafund.example'
const NO_UUID = '00000000-0000-0000-0000-000000000000'

const defaults = {
  // The older and the newer API.
  API_BASE_URL: 'http://localhost:4000/api/v2',
  NEW_API_BASE_URL: 'http://localhost:4000/api/v1',

  // Names of keychain entries.
  PIN_SERVICE: 'kovafund-pin-service',
  EMAIL_PASSWORD_SERVICE: 'kovafund-email-password-service',

  // What the sign-in form starts with in test mode.
  TEST_EMAIL: '',
  TEST_PHONE: '',
  TEST_PASSWORD: '',

  // Origins end without a "/".
  WEB_APP_ORIGIN,
  WEBSITE_BASE_URL: 'https://kovafund.example',
  /** The host of campaign links. */
  ONE_LINK_DOMAIN: 'link.kovafund.example',
  /** The page that ends a mobile-money payment; ":id" stands for the payment's reference. */
  MOMO_SUCCESS_URL: `${WEB_APP_ORIGIN}/confirm-transaction/:id`,

  /** The number by which the Nigerian identity agency knows the service. */
  NIN_BUSINESS_CODE: '000000',

  CONTACT_EMAIL: 'support@kovafund.example',
  KOVA_PHONE_NUMBER: '+12025550100',
  KOVA_US_ADDRESS: '1 Example Street, Dover, Delaware',
  KOVA_NG_ADDRESS: '1 Example Road, Ikeja, Lagos',
  TELEGRAM_URL: 'https://telegram.example/kovafund',
  INSTAGRAM_URL: 'https://instagram.example/kovafund',
  FACEBOOK_URL: 'https://facebook.example/kovafund',
  TWITTER_URL: 'https://twitter.example/kovafund',

  // Outside services. Those without a key stay off.
  APPSFLYERS_DEV_KEY: '',
  APPSFLYERS_APP_ID: '0000000000',
  SENTRY_DSN: '',
  FRESH_CHAT_APP_ID: NO_UUID,
  FRESH_CHAT_APP_KEY: '',
  FACEBOOK_APPLICATION_ID: '000000000000000',
  VOLUME_APPLICATION_ID: NO_UUID,
  METAMAP_CLIENT_ID: '000000000000000000000000',
  METAMAP_FLOW_ID: '000000000000000000000000',
  UX_CAM_KEY: '',
  UPDATE_URL: 'https://updates.kovafund.example',
}

/**
 * Settings of the deployment. Each is the build variable of its name, which `app.config.js` passes
 * on; an empty one counts as unset.
 */
export const EnvConfig: Readonly<typeof defaults> = {
  ...defaults,
  ...Object.fromEntries(Object.entries(setAtBuild).filter(([, value]) => value)),
}
