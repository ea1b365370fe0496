import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'

import type { Amount } from '@/api/types/money'
import type { UserProfile } from '@/api/types/people'
import type { InvestmentProfile } from '@/api/types/plans'

import { ASSET_CLASS_EXPECTED_RETURNS, type NamedMix } from './plans'

dayjs.extend(advancedFormat)

/** An entry that was made from the catalogue also keeps the class's own name. */
type Mix = (NamedMix & { name?: string })[]

type Worth = {
  investmentProfile: Partial<InvestmentProfile>
  /** Of the currency in which the income was given. */
  rates: { buyRate?: Amount }
  assetClasses: Mix
  user: Partial<UserProfile>
  /** Counts when the profile has no date of birth. */
  age: number
}

/** What a monthly share of the income is worth at retirement. All amounts are texts with two decimals. */
export function calculateInvestmentWorth({
  investmentProfile,
  rates,
  assetClasses,
  user,
  age,
}: Worth) {
  const monthly = getMonthlyInvestment(investmentProfile, rates.buyRate)
  const duration = Number(investmentProfile.retirementAge) - (user.dob ? ageInYears(user.dob) : age)
  const { totalReturns, totalInvestmentYearEnd } = calculateInvestmentProjection({
    duration,
    yearlyAmount: Number(monthly.dollars) * 12,
    assetClasses,
  })

  return {
    estimatedMonthlyInvestment: monthly.local,
    convertInvestmentToDollars: monthly.dollars,
    annualEstimatedReturns: totalReturns,
    dueDate: getDueDate(duration),
    estimatedReturnsPercentage: estimatedReturnsPerAnnum({ assetClasses }),
    targetBuildWealthAmount: totalInvestmentYearEnd,
    duration,
  }
}

type Income = Partial<Pick<InvestmentProfile, 'percentageInvestable' | 'monthlyIncome'>>

/** The share of the income that goes into the plan, in its own currency and in dollars. */
export function getMonthlyInvestment(
  { percentageInvestable, monthlyIncome }: Income,
  buyRate?: Amount,
) {
  const local = ((Number(percentageInvestable) / 100) * Number(monthlyIncome)).toFixed(2)
  return { local, dollars: (Number(local) / Number(buyRate)).toFixed(2) }
}

/** By the calendar year alone. */
export const ageInYears = (birthDate: string) =>
  new Date().getFullYear() - Number(birthDate.split('-', 1)[0])

type Returns = { assetClasses: Mix; amount: Amount }

/** Of one year. */
function annualEstimatedReturns({ assetClasses, amount }: Returns) {
  const invested = Number(Number(amount).toFixed(2))
  return assetClasses
    .reduce((sum, { name, assetClass, percentage }) => {
      const rate = ASSET_CLASS_EXPECTED_RETURNS[name || (assetClass ?? '')] ?? NaN
      return sum + (Number(percentage) / 100) * invested * rate
    }, 0)
    .toFixed(2)
}

type Projection = { duration: number; yearlyAmount: Amount; assetClasses: Mix }

/** Invests the same amount at the start of each year; returns are added at its end, in whole cents. */
export function calculateInvestmentProjection({
  duration,
  yearlyAmount,
  assetClasses,
}: Projection) {
  const contribution = Number(yearlyAmount)
  let balance = contribution
  let returns = 0
  let yearEnd = 0

  for (let year = 0; year < duration; year++) {
    const earned = Number(annualEstimatedReturns({ assetClasses, amount: balance }))
    yearEnd = earned + balance
    balance = yearEnd + contribution
    returns += earned
  }

  return {
    totalReturns: returns.toFixed(2),
    totalInvestmentYearEnd: yearEnd.toFixed(2),
    totalAmountInvested: (contribution * duration).toFixed(2),
  }
}

/** Nothing where the server does not know until when the user works. */
const getDueDate = (years: number) =>
  Number.isNaN(years) ? '' : dayjs().add(years, 'year').format('Do MMM, YYYY')

/** Only the number of classes counts. */
function estimatedReturnsPerAnnum({ assetClasses }: { assetClasses: unknown[] }) {
  if (assetClasses.length === 3) return '13.7'
  return assetClasses.length === 2 ? '13.5' : '12'
}
