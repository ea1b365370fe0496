type SettingsStore = typeof import('./settings-store')

/** Starts the app over the text that its last run has left. */
function start(leftText = '') {
  jest.resetModules()
  const { fastStore } =
    jest.requireActual<typeof import('@/platform/fastStore')>('@/platform/fastStore')
  const texts = fastStore.open('user-settings')
  texts.set('settings-store', leftText)
  const settings = jest.requireActual<SettingsStore>('./settings-store')
  return { ...settings, readText: () => texts.getText('settings-store') ?? '' }
}

test('a restart keeps the settings, but neither secrets nor what belongs to one run', () => {
  const first = start()
  first.setHasSeenIntroScreen(true)
  first.setIsNewSignUp(true)
  first.setAppsFlyerLinkState('/wallet')
  first.setHappyActionsCount('fund_plan', 3)
  first.setSavedOnboardingProps({ firstName: 'Ada', password: 'secret', transactionPin: 'secret' })
  first.setSavedOnboardingProps({ authorizationToken: 'secret', lastName: 'Obi' })

  expect(first.readText()).not.toContain('secret')

  const second = start(first.readText())
  expect(JSON.parse(second.readText())).toMatchObject({
    version: 1,
    state: {
      hasSeenIntroScreen: true,
      userBalanceVisibility: true,
      happyActionsCount: { fund_plan: 3, fund_virtual_card: 0 },
      savedOnboardingProps: { firstName: 'Ada', lastName: 'Obi' },
    },
  })
  expect(second.getIsNewSignUp()).toBe(false)
  expect(second.getAppsFlyerLinkState()).toEqual({ link: null, count: 0 })
})

test.each([
  ['cut off', '{"state":{"hasSeenIntroScreen":true'],
  ['of another version', '{"state":{"hasSeenIntroScreen":true},"version":2}'],
  ['null', 'null'],
  ['of another form', '{"state":{"hasSeenIntroScreen":"yes"},"version":1}'],
])('text that is %s counts as absent', (_, text) => {
  expect(start(text).getHasSeenIntroScreen()).toBe(false)
})

test('of damaged answers and dates only what fits is taken', () => {
  const answers = { firstName: 7, lastName: 'Obi', newsletterSubscribed: 'yes' }
  const state = { hasSeenIntroScreen: true, inactiveTimestamp: {}, savedOnboardingProps: answers }
  const { readText } = start(JSON.stringify({ state, version: 1 }))
  expect(JSON.parse(readText()).state).toMatchObject({
    hasSeenIntroScreen: true,
    inactiveTimestamp: null,
    savedOnboardingProps: { lastName: 'Obi' },
  })
  expect(readText()).not.toContain('firstName')
})

test('a token that an older version has saved is gone after the start', () => {
  const text = '{"state":{"savedOnboardingProps":{"token":"secret"}},"version":1}'
  expect(start(text).readText()).not.toContain('secret')
})

test('the same link again counts as a new one', () => {
  const { setAppsFlyerLinkState, getAppsFlyerLinkState } = start()
  const counts = ['/wallet', '/wallet', '/feed'].map((link) => {
    setAppsFlyerLinkState(link)
    return getAppsFlyerLinkState().count
  })
  expect(counts).toEqual([1, 2, 1])
})
