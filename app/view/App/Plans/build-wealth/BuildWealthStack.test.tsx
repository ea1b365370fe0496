import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { ASSET_CLASSES } from '@/../server/catalogues'
import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { BuildWealthStack } from './BuildWealthStack'

const KWAME = 3

const press = async (name: string) => {
  const button = await screen.findByRole('button', { name })
  await waitFor(() => expect(button).toBeEnabled())
  await fireEvent.press(button)
}

test('the answers and the mix that the user settles on become a plan', async () => {
  const currency = { currency: 'NGN', currencySymbol: '₦' }
  // Some mixes need a class that is missing at first.
  standIn.answer('GET /api/v2/asset-classes', { data: ASSET_CLASSES.slice(1) }, 200, 1)
  const { opened } = await renderScreen(BuildWealthStack, {
    userId: KWAME,
    params: { screen: 'FirstQuestion', params: currency },
  })

  await fireEvent.changeText(await screen.findByLabelText('Enter amount'), '450000')
  await press('Continue')
  await press('Continue')
  await press('Continue')
  await press('Tap to retry')
  await fireEvent.press(await screen.findByRole('radio', { name: 'Capital growth' }))
  await press('Continue')
  await press('Edit Portfolio')
  await press('More Stocks')
  await press('Save')
  await press('OK')
  await press('Less Real Estate')
  await press('Save')
  await press('Continue')
  await press('Skip this')
  await press('Continue')

  await waitFor(() => expect(opened).toMatchObject([{ name: 'PlanDetails' }]))
  expect(findMember(KWAME).plans[0]).toMatchObject({
    type: 'build-wealth',
    recurringAmount: 60,
    userPortfolio: { mixes: [{ percentage: 41 }, { percentage: 47 }, { percentage: 12 }] },
  })
})
