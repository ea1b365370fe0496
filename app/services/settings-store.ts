import { create } from 'zustand'

import { fastStore } from '@/platform/fastStore'
import { pickFields, restoreFields } from '@/services/storage/restoreFields'

type HappyActionsCount = { fund_plan: number; fund_virtual_card: number }

/** What the user has answered in the sign-up wizard so far. */
export type SavedOnboardingProps = {
  phoneNumber?: string
  /** Code of the phone number's country. */
  country?: string
  phoneCountryCode?: string
  /** The verification provider's name for the code that it has sent. */
  reference?: string
  /** Good for checking that code only. */
  authorizationToken?: string
  firstName?: string
  lastName?: string
  emailAddress?: string
  /** ISO 8601. */
  dateOfBirth?: string
  newsletterSubscribed?: boolean
  password?: string
  transactionPin?: string
  /** The address of a sign-up that was sent and never answered: its account may exist. */
  unansweredEmail?: string
}

type Settings = {
  /** A sign-up is under way. */
  isOnboarding: boolean
  /** Id of the account created here whose owner has yet to answer the sign-up's last question. */
  surveyUserId: number | null
  hasSeenIntroScreen: boolean
  /** PIN pads may take the PIN from the keychain, for a fingerprint or a face. */
  hasPin: boolean
  userBalanceVisibility: boolean
  /** When the app last left the foreground, ISO 8601. */
  inactiveTimestamp: string | null
  lastRatingDate: string | null
  /** Successes since the user was last asked for a rating. */
  happyActionsCount: HappyActionsCount
  /** Id of the notification that told of a matured plan, until the user is asked for a rating. */
  maturedPlan: string | null
  lastWalletInterestDate: string | null
  savedOnboardingProps?: SavedOnboardingProps
  /** A sign-up was completed since the app started. */
  newSignUp: boolean
  /** The last campaign link since the app started, and how many times in a row it came. */
  appsFlyerLinkState: { link: string | null; count: number }
}

const KEY = 'settings-store'
const VERSION = 1
const FOR_THIS_RUN_ONLY = [
  'newSignUp',
  'appsFlyerLinkState',
  'authorizationToken',
  'password',
  'transactionPin',
  'token',
] as const
const NO_ANSWERS: SavedOnboardingProps = {}

const texts = fastStore.open('user-settings')
const initialState: Settings = {
  isOnboarding: false,
  surveyUserId: null,
  hasSeenIntroScreen: false,
  hasPin: false,
  userBalanceVisibility: true,
  inactiveTimestamp: null,
  lastRatingDate: null,
  happyActionsCount: { fund_plan: 0, fund_virtual_card: 0 },
  maturedPlan: null,
  lastWalletInterestDate: null,
  savedOnboardingProps: undefined,
  newSignUp: false,
  appsFlyerLinkState: { link: null, count: 0 },
}
/** What fields that begin empty hold later. */
const examples = {
  surveyUserId: 0,
  inactiveTimestamp: '',
  lastRatingDate: '',
  maturedPlan: '',
  lastWalletInterestDate: '',
}
/** What stands here is all that a restart keeps. */
const exampleAnswers: Required<Omit<SavedOnboardingProps, (typeof FOR_THIS_RUN_ONLY)[number]>> = {
  phoneNumber: '',
  country: '',
  phoneCountryCode: '',
  reference: '',
  firstName: '',
  lastName: '',
  emailAddress: '',
  dateOfBirth: '',
  newsletterSubscribed: true,
  unansweredEmail: '',
}
const useSettingsStore = create(readSaved)
useSettingsStore.subscribe(save)
// Older versions of the app saved the session's token too: this removes it.
save(useSettingsStore.getState())

function readSaved() {
  try {
    const { state, version } = JSON.parse(texts.getText(KEY) ?? '', leaveOut)
    if (version !== VERSION) return initialState
    return {
      ...restoreFields(initialState, state, examples),
      savedOnboardingProps: pickFields<SavedOnboardingProps>(
        exampleAnswers,
        state.savedOnboardingProps,
      ),
    }
  } catch {
    return initialState
  }
}

function save(state: Settings) {
  texts.set(KEY, JSON.stringify({ state, version: VERSION }, leaveOut))
}

function leaveOut(key: string, value: unknown) {
  return FOR_THIS_RUN_ONLY.some((name) => name === key) ? undefined : value
}

export const useIsOnboarding = () => useSettingsStore((state) => state.isOnboarding)
export const useSurveyUserId = () => useSettingsStore((state) => state.surveyUserId)
export const useUserHasSeenIntroScreen = () => useSettingsStore((state) => state.hasSeenIntroScreen)
export const useUserHasPin = () => useSettingsStore((state) => state.hasPin)
export const useBalanceVisibility = () => useSettingsStore((state) => state.userBalanceVisibility)
export const useInactiveTimestamp = () => useSettingsStore((state) => state.inactiveTimestamp)
export const useIsNewSignUp = () => useSettingsStore((state) => state.newSignUp)
export const useGetLastRatingDate = () => useSettingsStore((state) => state.lastRatingDate)
export const useGetHappyActionsCount = () => useSettingsStore((state) => state.happyActionsCount)
export const useGetMaturedPlan = () => useSettingsStore((state) => state.maturedPlan)
export const useGetLastWalletInterestDate = () =>
  useSettingsStore((state) => state.lastWalletInterestDate)
export const useAppsFlyerLinkState = () => useSettingsStore((state) => state.appsFlyerLinkState)
export const useSavedOnboardingProps = () =>
  useSettingsStore((state) => state.savedOnboardingProps ?? NO_ANSWERS)

export const getAppsFlyerLinkState = () => useSettingsStore.getState().appsFlyerLinkState
export const getHasSeenIntroScreen = () => useSettingsStore.getState().hasSeenIntroScreen
export const getInactiveTimestamp = () => useSettingsStore.getState().inactiveTimestamp
export const getIsNewSignUp = () => useSettingsStore.getState().newSignUp

export function setIsOnboarding(isOnboarding: boolean) {
  useSettingsStore.setState({ isOnboarding })
}

export function setSurveyUserId(surveyUserId: number | null) {
  useSettingsStore.setState({ surveyUserId })
}

export function setHasSeenIntroScreen(hasSeenIntroScreen: boolean) {
  useSettingsStore.setState({ hasSeenIntroScreen })
}

export function setHasPin(hasPin: boolean) {
  useSettingsStore.setState({ hasPin })
}

export function setIsNewSignUp(newSignUp: boolean) {
  useSettingsStore.setState({ newSignUp })
}

export function toggleWalletBalanceDisplay() {
  useSettingsStore.setState((state) => ({ userBalanceVisibility: !state.userBalanceVisibility }))
}

/** Notes that the app leaves the foreground now. */
export function setInactiveTimestamp() {
  useSettingsStore.setState({ inactiveTimestamp: new Date().toISOString() })
}

export function setLastRatingDate(lastRatingDate: string) {
  useSettingsStore.setState({ lastRatingDate })
}

export function setMaturedPlan(maturedPlan: string | null) {
  useSettingsStore.setState({ maturedPlan })
}

export function setLastWalletInterestDate(lastWalletInterestDate: string) {
  useSettingsStore.setState({ lastWalletInterestDate })
}

export function setHappyActionsCount(action: keyof HappyActionsCount, count: number) {
  useSettingsStore.setState(({ happyActionsCount }) => ({
    happyActionsCount: { ...happyActionsCount, [action]: count },
  }))
}

/** The count makes a link that comes again a change too, so that it is opened again. */
export function setAppsFlyerLinkState(link: string) {
  useSettingsStore.setState(({ appsFlyerLinkState: last }) => ({
    appsFlyerLinkState: { link, count: link === last.link ? last.count + 1 : 1 },
  }))
}

/** Adds answers to those held; without any it clears them all. */
export function setSavedOnboardingProps(answers?: SavedOnboardingProps) {
  useSettingsStore.setState(({ savedOnboardingProps }) => ({
    savedOnboardingProps: answers && { ...savedOnboardingProps, ...answers },
  }))
}

const actions = {
  setIsNewSignUp,
  setIsOnboarding,
  setSavedOnboardingProps,
  setHasSeenIntroScreen,
  setHasPin,
  setInactiveTimestamp,
  toggleWalletBalanceDisplay,
  setLastRatingDate,
  setHappyActionsCount,
  setLastWalletInterestDate,
  setAppsFlyerLinkState,
}

export const useSettingsActions = () => actions
