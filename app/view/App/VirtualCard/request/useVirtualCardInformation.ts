import { calculateProcessingFee } from '@/api/money/fees'
import { useGetVirtualCardFees } from '@/api/money/virtual-card/hooks'
import type { FeeTier, FeeType } from '@/api/types/money'
import { formatCurrency } from '@/components/money-format/money'

/** A flat fee: none of these has an amount that a percentage could go by. */
const flat = (type?: FeeType, value?: number | FeeTier[]) => calculateProcessingFee(0, type, value)

/** What a card costs and what it is good for. */
export function useVirtualCardInformation() {
  const { virtualCardFees: config, ...query } = useGetVirtualCardFees()
  const { kovaFees, providerFees, currency = 'USD' } = config ?? {}
  const format = (amount = 0) => formatCurrency(currency, amount)

  const creation =
    flat(kovaFees?.creationFeeType, kovaFees?.creationFeeValue) +
    flat(providerFees?.creationFeeType, providerFees?.creationFeeValue)
  const funding =
    flat(kovaFees?.fundingFeeType, kovaFees?.fundingFeeValue) +
    flat(providerFees?.fundingFeeType, providerFees?.fundingFeeValue)
  const monthly = flat(kovaFees?.monthlyMaintenanceFeeType, kovaFees?.monthlyMaintenanceFeeValue)
  const word = kovaFees?.fundingFeeType?.toLowerCase() ?? 'flat'

  const infos = [
    {
      title: 'Creation and Funding fee',
      subtitle: `${format(creation)} card creation fee. A ${word} fee of ${format(funding)} per card funding.`,
      icon: 'clock',
    },
    {
      title: 'Take an ID photo',
      subtitle: 'Submit a photo of your valid ID. You’re good to go!',
      icon: 'camera-icon',
    },
    {
      title: 'Monthly Charge',
      subtitle: `A fee of ${format(monthly)} will be charged monthly on cards that have performed at least one successful transaction a month.`,
      icon: 'bank-outline',
    },
    {
      title: 'Card limits',
      subtitle: `A maximum spend limit of ${format(config?.spendLimit)} per transaction and a monthly spend limit of ${format(config?.monthlyLimit)}.`,
      icon: 'bank-dark',
    },
  ]
  return { ...query, infos }
}
