import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { ASSET_CLASSES } from '@/../server/catalogues'
import { renderScreen } from '@/../test/renderScreen'
import { findMember, standIn } from '@/../test/standIn'

import { Review } from './Review'

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

test('no goal is made until the catalogue has each class that it needs', async () => {
  const planMetadata = { planName: 'Masters', planType: 'School', goalAmount: 1200, duration: 12 }
  const answerWithout = (name: string) =>
    standIn.answer('GET /api/v2/asset-classes', {
      data: ASSET_CLASSES.filter((each) => each.name !== name),
    })
  answerWithout('Real Estate')
  const { opened } = await renderScreen(Review, { params: { currency: 'USD', planMetadata } })
  expect(await screen.findByText('Failed to fetch asset classes')).toBeOnTheScreen()

  // So short a goal has no stocks.
  answerWithout('Stocks')
  await press('Tap to retry')
  await press('Agree & Continue')
  await waitFor(() => expect(opened).toMatchObject([{ name: 'PlanDetails' }]))
  expect(findMember(1).plans[0]?.userPortfolio?.mixes).toMatchObject([
    { assetClassId: 2, percentage: 40 },
    { assetClassId: 4, percentage: 60 },
  ])
})
