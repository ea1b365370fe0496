import type { IconName } from '@/components/icons'

/** By the hour of the phone's clock. */
export function useGreeting(): { msg: string; icon: IconName } {
  const hour = new Date().getHours()
  if (hour < 12) return { msg: 'Good morning ', icon: 'sunrise' }
  return hour < 17
    ? { msg: 'Good afternoon ', icon: 'sun' }
    : { msg: 'Good evening ', icon: 'moon' }
}
