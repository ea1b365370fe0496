import { useEffect, useEffectEvent, useState } from 'react'

import { extractEarningsSummary, useAllRates, useGetEarningsSummary } from '@/api/money/rates'
import { supportedCountries } from '@/api/money/supported'
import { countriesData } from '@/services/country-data/calling-codes'

import { getMonthString, getNumberOfMonths, subtractMonths } from './period'

const FIRST_CHOICE = 0

/** What the user earned in a period that ends now, in dollars and in the money of the country. */
export function useEarningsSummary(country = '') {
  const { mutate, isError, isSuccess } = useGetEarningsSummary()
  const isRequesting = !isError && !isSuccess
  const { rates, isLoading: isLoadingRates } = useAllRates()
  const [asked, setAsked] = useState(FIRST_CHOICE)
  const [received, setReceived] = useState<
    ReturnType<typeof extractEarningsSummary> & { sliderValue: number }
  >()

  const request = (sliderValue: number) =>
    mutate(
      {
        startDate: String(subtractMonths(getNumberOfMonths(sliderValue))),
        endDate: String(new Date()),
      },
      // Only that of the latest request.
      { onSuccess: (reply) => setReceived({ ...extractEarningsSummary(reply), sliderValue }) },
    )
  const start = useEffectEvent(() => request(FIRST_CHOICE))
  useEffect(() => start(), [])

  const { countryCode = '', currencyCode: currency = '' } =
    countriesData.find(({ countryCode: code }) => code === country.toUpperCase()) ?? {}
  const isSupported = supportedCountries.includes(countryCode) && countryCode !== 'US'
  const rate = rates.find(({ symbol }) => symbol === currency)

  // After a failure the period goes back to the one whose figures are still shown.
  const sliderValue = isRequesting ? asked : (received?.sliderValue ?? asked)

  return {
    earnings: received,
    localEarnings: Number(received?.periodEarnings) * Number(rate?.sellRate),
    currency,
    isSupported,
    sliderValue,
    monthRange: getMonthString(subtractMonths(getNumberOfMonths(sliderValue))),
    isRequesting,
    isLoading: isRequesting || isLoadingRates,
    choosePeriod: (next: number) => {
      setAsked(next)
      request(next)
    },
  }
}
