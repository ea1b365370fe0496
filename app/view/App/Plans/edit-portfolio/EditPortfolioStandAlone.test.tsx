import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember } from '@/../test/standIn'
import { QUERY_KEYS } from '@/api/cache/keys'
import { queryClient } from '@/api/cache/query-client'

import { EditPortfolioStandAlone } from './EditPortfolioStandAlone'

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))

test('once a new mix is saved, no screen holds the old one', async () => {
  const { opened } = await renderScreen(EditPortfolioStandAlone, { params: { planId: 104 } })
  await press('More Stocks')
  await press('Less Real Estate')
  await press('Save')
  await waitFor(() => expect(opened).toEqual(['GO_BACK']))

  const userPortfolio = { mixes: [{ percentage: 41 }, { percentage: 47 }, { percentage: 12 }] }
  expect(findMember(1).plans.find(({ id }) => id === 104)).toMatchObject({ userPortfolio })
  expect(queryClient.getQueryData([QUERY_KEYS.planPortfolio, 104])).toMatchObject({ userPortfolio })
})
