export { CreatePlanCard } from './CreatePlanCard'
export { PlanCard } from './PlanCard'
export { PlanTypesCard } from '@/view/App/Plans/unplaced/PlanTypesCard'
