import { parseAmount } from '@/components/money-format/money'

import { useLinkedAmounts } from './useLinkedAmounts'

/** One amount in a field of its own. It comes without groups, and as "" while there is none. */
export function useTypedAmount() {
  const { texts, edit } = useLinkedAmounts()
  return {
    amount: texts.local === '.' ? '' : parseAmount(texts.local),
    field: {
      inputMode: 'decimal',
      value: texts.local,
      onChangeText: (text: string) => edit('local', text),
    } as const,
  }
}
