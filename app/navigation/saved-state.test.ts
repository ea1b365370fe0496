import { fastStore } from '@/platform/fastStore'

import { readNavigationState, saveNavigationState } from './saved-state'

const stateOf = <Steps>(routes: Steps) => ({
  routes: [{ name: 'App', state: { routes: [{ name: 'AuthStack', state: { routes } }] } }],
})

const store = fastStore.open('navigation-state')

test('a restart goes on at the last step that needs nothing of the run before', () => {
  saveNavigationState(
    stateOf([
      { name: 'InitialRoute', key: 'a' },
      { name: 'MoreInformation' },
      { name: 'SetupPassword' },
      { name: 'CreatePIN' },
    ]),
  )
  const resumed = stateOf([
    { name: 'InitialRoute' },
    { name: 'MoreInformation', params: { isResumed: true } },
    { name: 'SetupPassword' },
  ])
  expect(readNavigationState()).toEqual(resumed)

  saveNavigationState(resumed as Parameters<typeof saveNavigationState>[0])
  expect(readNavigationState()).toEqual(resumed)
})

test.each<[unknown, object | undefined]>([
  ['text', undefined],
  [{ routes: 7 }, undefined],
  [stateOf([]), undefined],
  [{ routes: [null] }, undefined],
  [
    {
      ...stateOf([
        { name: 'ReviewDetails', key: {}, state: 7 },
        { name: 'Info', params: 7 },
      ]),
      index: 'x',
    },
    stateOf([{ name: 'ReviewDetails' }]),
  ],
])('of the damaged state %j the start takes %j', (saved, expected) => {
  store.set('NAVIGATION_STATE', JSON.stringify(saved))
  expect(readNavigationState()).toEqual(expected)
})
