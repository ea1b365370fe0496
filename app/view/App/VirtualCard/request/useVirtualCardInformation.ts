import { calculateProcessingFee } from '@/api/money/fees'
import { useGetVirtualCardFees } from '@/api/money/virtual-card/hooks'
import type { FeeTier, FeeType } from '@/api/types/money'
import { formatCurrency } from '@/components/money-format/money'
import { formatPercentage, round } from '@/components/money-format/round'

type Fee = [type?: FeeType, value?: number | FeeTier[]]

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

/** What a card costs and what it is good for. */
export function useVirtualCardInformation() {
  const { virtualCardFees: config, ...query } = useGetVirtualCardFees()
  const { kovaFees, providerFees, currency = 'USD' } = config ?? {}
  const format = (amount = 0) => formatCurrency(currency, amount)

  /** A percentage stays one: there is no amount yet that it could go by. */
  const describe = (...fees: Fee[]) => {
    const percentage = sum(fees.map(([type, value]) => (type === 'percentage' ? Number(value) : 0)))
    const flat = sum(fees.map(([type, value]) => calculateProcessingFee(0, type, value)))
    if (!percentage) return format(flat)
    return (flat ? `${format(flat)} + ` : '') + formatPercentage(round(percentage))
  }

  const creation = describe(
    [kovaFees?.creationFeeType, kovaFees?.creationFeeValue],
    [providerFees?.creationFeeType, providerFees?.creationFeeValue],
  )
  const funding = describe(
    [kovaFees?.fundingFeeType, kovaFees?.fundingFeeValue],
    [providerFees?.fundingFeeType, providerFees?.fundingFeeValue],
  )
  const monthly = describe([
    kovaFees?.monthlyMaintenanceFeeType,
    kovaFees?.monthlyMaintenanceFeeValue,
  ])
  const word = kovaFees?.fundingFeeType?.toLowerCase() ?? 'flat'

  const infos = [
    {
      title: 'Creation and Funding fee',
      subtitle: `${creation} card creation fee. A ${word} fee of ${funding} per card funding.`,
      icon: 'clock',
    },
    {
      title: 'Take an ID photo',
      subtitle: 'Submit a photo of your valid ID. You’re good to go!',
      icon: 'camera-icon',
    },
    {
      title: 'Monthly Charge',
      subtitle: `A fee of ${monthly} will be charged monthly on cards that have performed at least one successful transaction a month.`,
      icon: 'bank-outline',
    },
    {
      title: 'Card limits',
      subtitle: `A maximum spend limit of ${format(config?.spendLimit)} per transaction and a monthly spend limit of ${format(config?.monthlyLimit)}.`,
      icon: 'bank-dark',
    },
  ] as const
  return { ...query, infos }
}
