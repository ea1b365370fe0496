import type { ReactNode } from 'react'

import { Icon } from '@/components/icons'
import { Box, Divider, Text, Touchable } from '@/components/primitives'

type Props = {
  title: string
  subTitle?: string
  /** Missing where the row leads nowhere. */
  onPress?: () => void
  /** Stands at the end of the row. */
  children: ReactNode
}

export function ActionRow({ title, subTitle, onPress, children }: Props) {
  const content = (
    <Box flexDirection="row" alignItems="center" gap={12} minHeight={subTitle ? 64 : 56} py="s">
      <Box flex={1}>
        <Text>{title}</Text>
        {subTitle && (
          <Text variant="body-13-regular" color="soft-tect">
            {subTitle}
          </Text>
        )}
      </Box>
      {children}
      {onPress && <Icon name="arrow-right" ignoreSize />}
    </Box>
  )

  return (
    <>
      {onPress ? <Touchable onPress={onPress}>{content}</Touchable> : content}
      <Divider />
    </>
  )
}
