import type { AssetClassInfo, UserPlan } from '@/api/types/plans'

import { assetClassImages, getPlanImage } from './images'

const stocks = { name: 'Stocks', iconUrl: 'https://kova.example/stocks.png' }
const empty = { name: 'Real Estate', iconUrl: '' }
const nameless = { ...stocks, name: '' }
const images = assetClassImages([stocks, empty, nameless] as AssetClassInfo[])
const shipped = expect.objectContaining({ testUri: expect.stringContaining('.jpg') })

test.each<[Partial<UserPlan>, unknown]>([
  [{ planType: 'Stocks Plan', pictureUrl: 'mine.png' }, { uri: 'mine.png' }],
  [{ planType: 'Stocks Plan' }, { uri: stocks.iconUrl }],
  [{ planType: 'Real Estate Plan' }, { uri: '' }],
  [{ planType: 'Stocks Plan', type: 'gift' }, shipped],
  [{ planType: 'Savings Plan', name: 'Pay Day' }, shipped],
  [{ planType: '' }, shipped],
])('the picture of %j', (plan, picture) => {
  expect(getPlanImage(plan, images)).toEqual(picture)
})
