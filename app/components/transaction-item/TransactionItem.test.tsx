import { screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import type { Transaction } from '@/api/types/money'

import { TransactionItem } from './TransactionItem'

test.each<[string, Transaction['status'], string]>([
  ['top up', 'successful', '+ $1,500.00'],
  ['withdrawal', 'pending', '- $1,500.00'],
  ['correction', 'failed', ' $1,500.00'],
])('%s: the sign tells where the money went', async (type, status, shown) => {
  const item = { type, status, amount: '1500.00', description: '', createdAt: '2025-06-02' }
  await renderScreen(<TransactionItem item={item} navigate={() => {}} />)
  expect(screen.getByText(shown, { normalizer: String })).toBeOnTheScreen()
})
