import type { AssetClassInfo, GoalPlanTemplate, UserPlan } from '@/api/types/plans'

/** Picture addresses by the kind of plan, in lower case. */
export type PlanTypeImages = Partial<Record<string, string>>

export const assetClassImages = (classes: AssetClassInfo[]) =>
  imagesOf(classes.map(({ name, iconUrl }) => [name, iconUrl]))

export const goalImages = (templates: GoalPlanTemplate[]) =>
  imagesOf(templates.map(({ planType, planImage }) => [planType, planImage]))

/** A picture without a kind would go to all plans without one. */
const imagesOf = (pictures: [kind: string, url: string][]): PlanTypeImages =>
  Object.fromEntries(
    pictures.filter(([kind]) => kind).map(([kind, url]) => [kind.toLowerCase(), url]),
  )

/** Its own picture, else that of its kind, else one that comes with the app. */
export function getPlanImage(
  { pictureUrl, planType = '', name, type }: Partial<UserPlan>,
  images: PlanTypeImages = {},
): { uri: string } | number {
  if (pictureUrl) return { uri: pictureUrl }

  const image = images[planType.toLowerCase().replace('plan', '').trim()]
  if (image !== undefined && type !== 'gift') return { uri: image }
  if (name === 'Pay Day') return require('@/assets/future/images/payday.jpg')
  if (type === 'gift') return require('@/assets/images/gift-plan.jpg')
  return require('@/assets/future/images/default-plan.jpg')
}
