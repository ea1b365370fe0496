import type { ServerNotification } from '@/api/types/content'
import { defaultPlanImages } from '@/services/vocabulary/plan-kinds'

type Target = Pick<ServerNotification, 'targetType' | 'title' | 'image'>

/** Its own picture, else for a matured plan that of the kind in the title. */
export function getNotificationImage({ targetType, title, image }: Target) {
  if (image) return { uri: image }

  const words = title.toLowerCase()
  const isMatured = targetType === 'UserPlan' && words.includes('matured')
  const kinds = Object.keys(defaultPlanImages)
  const kind = kinds.find((name) => words.includes(name.replace(' plan', ''))) ?? 'stocks plan'
  const ownPicture: number = require('@/assets/future/images/default-plan.jpg')
  return (isMatured && defaultPlanImages[kind]) || ownPicture
}
