import { useNavigation } from '@react-navigation/native'
import type { ComponentProps, ReactElement, ReactNode } from 'react'

import { Header } from '@/components/header-bar/Header'
import type { IconName } from '@/components/icons'
import { Box } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'

import { PageIntro } from './PageIntro'

type Props = Pick<
  ComponentProps<typeof Screen>,
  'preset' | 'refreshControl' | 'innerRef' | 'onScroll' | 'showScrollLabel' | 'style'
> & {
  /** Stands in the bar, beside the way back. */
  title?: string
  /** Stands at the other end of the bar. */
  rightItem?: ReactElement
  /** These begin the content: a picture of what the page is about, what it asks, and why. */
  icon?: IconName
  heading?: string
  text?: ReactNode
  /** The way back closes a flow: a cross in place of the arrow. */
  isClosing?: boolean
  /** In place of going back; `null` leaves no way back. */
  onBack?: (() => void) | null
  /** The main button. It stays at the foot, above the keyboard. */
  footer?: ReactNode
  children?: ReactNode
}

/** In letters, as it must stand beside the way back on a small phone. */
const LONGEST_LARGE_TITLE = 15

/** The frame of signed-in screens. Those that hold a list of their own are `fixed`. */
export function Page({
  title,
  rightItem,
  icon,
  heading,
  text,
  isClosing = false,
  onBack,
  footer,
  preset = 'scroll',
  style,
  children,
  ...screenProps
}: Props) {
  const navigation = useNavigation()
  const isLarge = (title?.length ?? 0) <= LONGEST_LARGE_TITLE

  return (
    <Screen
      preset={preset}
      header={
        <Header
          leftItem={onBack === null ? undefined : isClosing ? 'close-icon-bold' : 'back-icon'}
          onLeftPress={onBack ?? navigation.goBack}
          headerText={title}
          titleProps={{
            variant: isLarge ? 'header-h1-24-bold' : 'header-h2-20-bold',
            numberOfLines: 2,
          }}
          rightItem={rightItem}
        />
      }
      footer={
        footer && (
          <Box px="m" pt="s" pb="m" gap={12}>
            {footer}
          </Box>
        )
      }
      style={[preset === 'scroll' && { flexGrow: 1, padding: 16, paddingTop: 0 }, style]}
      {...screenProps}
    >
      <PageIntro icon={icon} title={heading} level={title ? 2 : 1}>
        {text}
      </PageIntro>
      {children}
    </Screen>
  )
}
