import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'
import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'

import { Details } from './Details'

/**
 * Waits for the button to appear, so presses can follow one another without waiting in between.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }))

test('the re-invest switch moves at once, and back when the server refuses', async () => {
  const call = 'PUT /api/v2/user-plans/102'
  // The same call is refused and held: the hold leaves time to see the switch move, and the
  // refusal then has to move it back.
  standIn.refuse(call, 'Not today')
  const answer = standIn.hold(call)
  await renderScreen(Details, { params: { planId: 102 } })

  const reinvest = await screen.findByRole('switch', { name: 'Re-invest after maturity' })
  expect(reinvest).toBeChecked()
  await fireEvent(reinvest, 'valueChange')
  await waitFor(() => expect(reinvest).not.toBeChecked())

  await act(async () => answer())
  expect(await screen.findByText('Not today')).toBeOnTheScreen()
  expect(reinvest).toBeChecked()

  // The server has done it, although nobody could read so.
  standIn.garble(call)
  // Here the switch must end up unchecked in spite of the error, as the change did reach the
  // server. Merely undoing the move would fail this.
  await fireEvent(reinvest, 'valueChange')
  expect(await screen.findByText('Could not toggle reinvest at this time')).toBeOnTheScreen()
  await waitFor(() => expect(reinvest).not.toBeChecked())
})

test.each([
  // Both have matured or mature later, or have no end.
  [101, true],
  [103, false],
])('money taken out of plan %i is free: %s', async (planId, hasMatured) => {
  const { opened } = await renderScreen(Details, { params: { planId } })
  await press('Withdraw')
  // Only a plan that has not matured asks for consent before the withdrawal.
  if (!hasMatured) await press('Accept & Continue')
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: 'WithdrawFromPlan', params: { hasMatured } }]),
  )
})

test('an empty wallet is only spoken of once it is known to be empty', async () => {
  const answer = standIn.hold('GET /api/v2/users/:id/get-wallet')
  await renderScreen(Details, { params: { planId: 110 } })
  // Finding this text first shows that the page has loaded, so the missing question is not just a
  // page that is still blank.
  expect(await screen.findByText('Empty Plan')).toBeOnTheScreen()
  expect(screen.queryByText(/Would you like to/)).toBeNull()

  await act(async () => answer())
  expect(await screen.findByText('Would you like to fund your plan now?')).toBeOnTheScreen()
})

test('a matured plan can be deleted, whatever its balance shows, and the Plans tab follows', async () => {
  const { opened } = await renderScreen(Details, { params: { planId: 109 } })
  // In the app, the page is gone before it could load anew.
  standIn.hold('GET /api/v2/user-plans/:id')
  await press('Other Options')
  await press('Delete Plan')
  await press('Yes')
  expect(await screen.findByText('Successfully deleted your plan')).toBeOnTheScreen()
  expect(opened.at(-1)).toMatchObject({ name: 'Plans' })
  // The plan is still found among the member's plans afterwards; deletion marks it as archived.
  expect(findMember(1).plans.find(({ id }) => id === 109)?.isArchived).toBe(true)
})

/** What is out of sight must go on meanwhile. */
async function failToReload() {
  standIn.refuse('GET /api/v2/user-plans/:id', 'Not now')
  standIn.refuse('GET /api/v2/users/:id/get-wallet', 'Not now')
  await act(reload(QUERY_KEYS.planDetails))
  await act(reload(QUERY_KEYS.wallet))
  // Both checks make sure that the failure has replaced the page's contents, without which the
  // tests that call this would prove nothing.
  expect(await screen.findByText('Failed to fetch plan')).toBeOnTheScreen()
  expect(screen.queryByText('Plan Balance')).toBeNull()
}

// The refusal has to outlive the contents that the failure removes: after the retry the balance is
// back but the question is not.
test('whoever said no to funding a plan is not asked again after a reload that failed', async () => {
  await renderScreen(Details, { params: { planId: 110 } })
  await press('No, later')
  await failToReload()
  await press('Tap to retry')
  expect(await screen.findByText('Plan Balance')).toBeOnTheScreen()
  expect(screen.queryByText(/Would you like to/)).toBeNull()
})

test('a deletion leads away, also when the plan could not be loaded anew meanwhile', async () => {
  const { opened } = await renderScreen(Details, { params: { planId: 109 } })
  // The deletion stays unanswered while the reload fails, so its success arrives when the page's
  // contents are already gone.
  const answer = standIn.holdAnswer('DELETE /api/v2/user-plans/:id')
  await press('Other Options')
  await press('Delete Plan')
  await press('Yes')
  await failToReload()
  // Later loads of the plan stay open, so the way out must come from the deletion's own answer.
  standIn.hold('GET /api/v2/user-plans/:id')
  await act(async () => answer())
  expect(await screen.findByText('Successfully deleted your plan')).toBeOnTheScreen()
  expect(opened.at(-1)).toMatchObject({ name: 'Plans' })
})

test('a plan that has been deleted elsewhere leads to the others', async () => {
  // The change goes straight into the server's data before rendering, so the page learns of it
  // with its first load. If the plan were not found, the empty object would take the change and
  // the expected message would not appear.
  Object.assign(findMember(1).plans.find(({ id }) => id === 110) ?? {}, { isArchived: true })
  const { opened } = await renderScreen(Details, { params: { planId: 110 } })
  expect(await screen.findByText(/it has been deleted/)).toBeOnTheScreen()
  expect(opened.at(-1)).toMatchObject({ name: 'Plans' })
  expect(screen.queryByText(/Would you like to/)).toBeNull()
})
