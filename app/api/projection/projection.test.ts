import type { AssetClassInfo, UserPlan } from '@/api/types/plans'

import { calculateInvestmentProjection, calculateInvestmentWorth } from './build-wealth'
import {
  calculateAssetClassPercentageDistribution,
  calculateAverageYearlyPerformance,
  calculateGoalReturns,
  calculatePortfolioDistribution,
  getInterestRate,
} from './plans'

const mixOf = (stocks: number, realEstate: number, fixedIncome: number) =>
  [
    { assetClass: 'Stocks', percentage: stocks },
    { assetClass: 'Real Estate', percentage: realEstate },
    { assetClass: 'Fixed Income', percentage: String(fixedIncome) },
  ].filter(({ percentage }) => Number(percentage) > 0)

test.each([
  [2, 100, mixOf(0, 80, 20), ['45.27', '245.27', '200.00']],
  [3, '600', mixOf(40, 48, 12), ['563.04', '2363.04', '1800.00']],
  [0, 600, mixOf(40, 48, 12), ['0.00', '0.00', '0.00']],
  [-2, 600, mixOf(40, 48, 12), ['0.00', '0.00', '-1200.00']],
])('%d years of %s a year', (duration, yearlyAmount, assetClasses, expected) => {
  const projection = calculateInvestmentProjection({ duration, yearlyAmount, assetClasses })
  expect(Object.values(projection)).toEqual(expected)
})

test('the income is turned into dollars, and a known birth date beats the given age', () => {
  const worth = calculateInvestmentWorth({
    investmentProfile: { percentageInvestable: 20, monthlyIncome: '1000', retirementAge: 60 },
    rates: { buyRate: 1500 },
    assetClasses: mixOf(40, 48, 12),
    user: { dob: `${new Date().getFullYear() - 30}-12-31` },
    age: 50,
  })
  expect(worth).toMatchObject({
    estimatedMonthlyInvestment: '200.00',
    convertInvestmentToDollars: '0.13',
    estimatedReturnsPercentage: '13.7',
    duration: 30,
  })
})

test.each([
  [12, [0, 40, 60]],
  ['13', [20, 40, 40]],
  [60, [60, 40, 0]],
  [61, [90, 10, 0]],
  ['soon', [0]],
])('a goal of %s months is mixed %j', (months, shares) => {
  const mix = calculateAssetClassPercentageDistribution(months, [])
  expect(mix.map(({ percentage }) => percentage)).toEqual(shares)
})

test('goals earn by their mix, asset classes by their term', () => {
  expect(calculateGoalReturns(mixOf(0, 40, 60), 1000)).toBeCloseTo(132)
  expect(getInterestRate('stocks', 5)).toBe(14)
  expect(getInterestRate('real estate', 9)).toBe(0)
  expect(getInterestRate('fixed income', 6)).toBe(5)
})

test('money is split by class, by the mix of a plan or by its kind', () => {
  const plan = (fields: Partial<UserPlan>) => fields as UserPlan
  const flags = (fields: Partial<AssetClassInfo>) => fields as AssetClassInfo
  const distribution = calculatePortfolioDistribution([
    plan({ category: 'asset-class', assetId: 1, currentBalance: 100 }),
    plan({ category: 'asset-class', planType: 'Real Estate Plan', currentBalance: '300' }),
    plan({
      category: 'goal',
      currentBalance: 100,
      userPortfolio: {
        id: 1,
        mixes: [
          { percentage: 40, assetClass: flags({ isStock: true }) },
          { percentage: 48, assetClass: flags({ isRealEstate: true }) },
          { percentage: '12', assetClass: flags({ isFixedIncome: true }) },
        ],
      },
    }),
    plan({ category: 'goal', currentBalance: 500 }),
  ])

  expect(distribution).toMatchObject({ netWorth: 1000, assetCount: 3 })
  expect(distribution.assetDistribution).toMatchObject([
    { title: 'Real Estate', assetValue: 348, percentage: 34.8 },
    { title: 'Stocks', assetValue: 140, percentage: 14 },
    { title: 'Fixed Income', assetValue: 12, percentage: 1.2 },
  ])
})

test('a year that one class lacks counts as nothing earned', () => {
  const year = (year: number, returnsPercentage: number) => ({ year, returnsPercentage })
  expect(
    calculateAverageYearlyPerformance([
      { historicalPerformance: [year(2022, 15), year(2021, 10)] },
      { historicalPerformance: [year(2021, 20)] },
    ]),
  ).toEqual([
    { year: '2021', averagePercentage: '15.00' },
    { year: '2022', averagePercentage: '7.50' },
  ])
})
