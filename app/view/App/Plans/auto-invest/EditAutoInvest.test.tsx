import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'
import { usePlans } from '@/api/queries/plans'

import { EditAutoInvest } from './EditAutoInvest'

test('the page is locked until the server has the settings, but not until all lists show them', async () => {
  const plan = findMember(1).plans.find(({ id }) => id === 103)
  const { opened } = await renderScreen(
    (props: Parameters<typeof EditAutoInvest>[0]) => {
      usePlans()
      return <EditAutoInvest {...props} />
    },
    { params: { plan: { ...plan } } },
  )
  await fireEvent(await screen.findByRole('switch'), 'valueChange')

  const answer = standIn.hold('PUT /api/v2/user-plans/:id')
  standIn.hold('GET /api/v2/user-plans')
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  expect(await screen.findByText('Please wait')).toBeOnTheScreen()

  await act(async () => answer())
  await waitFor(() => expect(opened).toMatchObject([{ name: 'UpdateAIFrequency' }]))
  expect(plan).toMatchObject({ isRecurring: false, recurringAmount: 25 })
})

test('what was changed on another phone is not written back', async () => {
  const plan = findMember(1).plans.find(({ id }) => id === 103)
  const release = standIn.hold('GET /api/v2/user-plans/:id')
  const { opened } = await renderScreen(EditAutoInvest, {
    params: { plan: { ...plan, recurringAmount: 500 } },
  })
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  release()
  await screen.findByText('$25.00')
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await waitFor(() => expect(opened).toMatchObject([{ name: 'UpdateAIFrequency' }]))
  expect(plan).toMatchObject({ recurringAmount: 25 })
})
