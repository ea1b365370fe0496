import { getComputedHeight, screenWidth } from '@/components/theme'

const percentOfWidth = (share: number) => Math.round((screenWidth * share) / 100)

export const sliderWidth = screenWidth
export const slideInset = percentOfWidth(1)
export const itemWidth = percentOfWidth(65) + slideInset
export const slideHeight = getComputedHeight(330)
