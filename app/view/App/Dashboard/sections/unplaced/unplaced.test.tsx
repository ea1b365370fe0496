/*
 * Renders each dashboard section alone for user 2, presses one button and checks which screen
 * opens. A row holds the label, the section, the button's name and the expected route.
 */
import { fireEvent, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'

import { CuratedPlans, DashboardTabs, Goals, NewsAndUpdates, OnboardingTodoList } from '.'

test.each([
  ['news', NewsAndUpdates, /Five habits/, 'ExternalLinks'],
  ['asset classes', CuratedPlans, /Real Estate/i, 'CreateAsset'],
  ['goals', Goals, /School/, 'CreateGoal'],
  ['tabs', DashboardTabs, /^Own Your Future/, 'BuildWealth'],
  ['to-do list', OnboardingTodoList, /^Add Money/, 'AddMoney'],
])('the %s lead newcomers on', async (_, Section, name, route) => {
  const { opened } = await renderScreen(<Section />, { userId: 2 })
  await fireEvent.press(await screen.findByRole('button', { name }))
  // An array must match in length too, so a second navigation would fail.
  expect(opened).toMatchObject([{ name: route }])
})
