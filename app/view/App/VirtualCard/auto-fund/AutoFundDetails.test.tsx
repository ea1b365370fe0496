import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { AutoFundDetails } from './AutoFundDetails'

const CALL = 'POST /api/v1/cards/:id/config'
const params = { cardId: 'card_1', amount: 25, frequency: 'daily', config: { hour: 9, weekDay: 2 } }

const getSwitch = () => screen.getByRole('switch', { name: 'Auto-fund' })

// Shown as off, it would take money from the wallet unnoticed.
test('the switch shows what the card does, whatever became of the answer', async () => {
  const { opened } = await renderScreen(AutoFundDetails, { params })
  await waitFor(() => expect(getSwitch()).toBeEnabled())
  standIn.refuse(CALL, 'Not today')
  await fireEvent(getSwitch(), 'valueChange')
  await waitFor(() => expect(getSwitch()).toBeEnabled())
  expect(getSwitch().props.value).toBe(false)

  // Only the answer gets lost.
  standIn.garble(CALL)
  await fireEvent(getSwitch(), 'valueChange')
  await waitFor(() => expect(opened).toMatchObject([{ name: 'MessageScreen' }]))
  await waitFor(() => expect(getSwitch().props.value).toBe(true))

  await fireEvent(getSwitch(), 'valueChange')
  await waitFor(() => expect(opened).toHaveLength(2))
  expect(findMember(1).card?.auto_fund_settings).toMatchObject({
    auto_fund_enabled: false,
    amount: 25,
    frequency: 'daily',
    config: { hour: 9 },
  })
})
