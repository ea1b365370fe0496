/** Starts the script over what the last run has noted. */
function start(note: string) {
  jest.resetModules()
  const { fastStore } =
    jest.requireActual<typeof import('@/platform/fastStore')>('@/platform/fastStore')
  fastStore.open('followed-links').set('reload', note)
  const { pageEvents } = jest.requireActual<typeof import('@/platform/pageEvents.web')>(
    '@/platform/pageEvents.web',
  )
  const settings = jest.requireActual<typeof import('@/services/settings-store')>(
    '@/services/settings-store',
  )
  jest.requireActual<typeof import('./start-up')>('./start-up').startUp()

  const report = (path: string) => {
    pageEvents.send('app-attribution', { deepLinkStatus: 'FOUND', data: { deep_link_value: path } })
    return settings.getAppsFlyerLinkState().link
  }
  deviceAnswers.links = { initialUrl: async () => 'kovafund://wallet' }
  const session = jest.requireActual<typeof import('@/api/auth/session')>('@/api/auth/session')
  const openApp = async () => {
    const followed = jest.fn()
    session.noteStart()
    await session.handleDeepLink(followed)
    return followed.mock.calls
  }
  return { report, leave: settings.setInactiveTimestamp, openApp }
}

test('a campaign’s link that was followed before a reload counts only when it is opened again', () => {
  expect(start('').report('wallet')).toBe('/wallet')

  const { report, leave } = start('followed')
  expect(report('wallet')).toBeNull()
  leave()
  expect(report('wallet')).toBe('/wallet')
})

test('the link that opened the app is not followed anew by a reload, but by the next start', async () => {
  const { openApp } = start('followed')
  expect(await openApp()).toEqual([])
  expect(await openApp()).toEqual([['/wallet']])
})
