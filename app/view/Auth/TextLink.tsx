import type { ComponentProps } from 'react'

import { Text } from '@/components/primitives'

/** A quiet way on below a main button, as high as a finger needs. */
export const TextLink = (props: ComponentProps<typeof Text>) => (
  <Text variant="links-15-bold" color="primary" textAlign="center" py={11} {...props} />
)
