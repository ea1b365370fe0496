import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'
import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import type { UserPlan } from '@/api/types/plans'
import { useToggle } from '@/services/useToggle'

import { FundingPeriod } from './FundingPeriod'

test('only months that have begun and are not paid can be chosen, and their sum is handed on', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31), doNotFake: ['setTimeout', 'queueMicrotask'] })
  const breakdown = [1, 2, 3, 4].map((period) => ({
    period,
    amount: 10 * period,
    netFunded: period === 1 ? 10 : 0,
  }))
  standIn.answer('GET /api/v2/challenges/break-down', { data: breakdown })
  const handleSelect = jest.fn()
  const Screen = () => {
    const [isOpen, { off: close }] = useToggle(true)
    return (
      <FundingPeriod
        isModalVisible={isOpen}
        plan={{ name: 'Pay Day' } as UserPlan}
        onClose={close}
        onFundingPeriodSelect={handleSelect}
      />
    )
  }
  await renderScreen(<Screen />)

  for (const month of ['JAN-$10', 'MAR-$30', 'FEB-$20', 'APR-$40']) {
    await fireEvent.press(await screen.findByRole('checkbox', { name: month }))
  }

  // They may have been paid meanwhile.
  standIn.refuse('GET /api/v2/challenges/break-down', 'Not now')
  await act(reload(QUERY_KEYS.joinedChallenges))
  expect(screen.getByRole('button', { name: 'Add $50' })).toBeDisabled()
  await fireEvent.press(screen.getByRole('button', { name: 'Tap to retry' }))

  await screen.findByRole('checkbox', { name: 'MAR-$30' })
  await fireEvent.press(screen.getByRole('button', { name: 'Add $50' }))
  await waitFor(() => expect(handleSelect).toHaveBeenCalledWith('50', [breakdown[2], breakdown[1]]))
  jest.useRealTimers()
})
