import { useRates } from '@/api/money/rates'

/** The rate of a currency whose amounts cannot do without: none counts as one that failed to load. */
export function useNeededRate(currency: string) {
  const query = useRates(currency)
  const isMissing = query.isSuccess && !(Number(query.rate.buyRate) && Number(query.rate.sellRate))

  return { ...query, isLoadingError: query.isLoadingError || isMissing }
}
