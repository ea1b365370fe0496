import { standIn } from '@/../test/standIn'

import { getExternalWallets } from './external-wallets'

test('a saved card is listed if it can be removed, whatever else is missing', async () => {
  standIn.answer('GET /api/v1/external-wallets', [
    { id: null, details: { last_digits: '4242' } },
    { id: 'card_2', details: null },
  ])
  expect(await getExternalWallets('card')).toEqual([{ id: 'card_2', details: {} }])
})
