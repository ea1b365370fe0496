export { BalanceSlider } from './balance-slider/BalanceSlider'
export { CustomerCorner } from './CustomerCorner'
export { PlanList } from './plan-list/PlanList'
export { Quotes } from './quotes/Quotes'
