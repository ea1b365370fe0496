import type { AutoFundParams } from '@/navigation/params'

type Settings = Omit<AutoFundParams, 'cardId' | 'frequency'> & { frequency?: string }

/** What is sent of the settings: the day only where the frequency has one. */
export const toDetails = ({ amount, frequency, config }: Settings) => ({
  frequency,
  amount: amount === undefined ? undefined : Number(amount),
  config: {
    hour: config.hour,
    weekDay: frequency === 'weekly' ? config.weekDay : undefined,
    monthDay: frequency === 'monthly' ? config.monthDay : undefined,
  },
})

export const isSame = (one: Settings, other: Settings) =>
  one.isEnabled === other.isEnabled &&
  JSON.stringify(toDetails(one)) === JSON.stringify(toDetails(other))
