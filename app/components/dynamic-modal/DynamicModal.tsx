import type { ComponentProps, ReactNode } from 'react'
import {
  type DimensionValue,
  ScrollView,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '@/components/buttons/Button'
import { Header } from '@/components/header-bar/Header'
import { Icon } from '@/components/icons'
import { Box, Touchable } from '@/components/primitives'
import { Sheet } from '@/platform/sheet'

/** As tall as its content where no height is given. */
const HEIGHTS = {
  bottomSheet: '25%',
  partialHalf: '40%',
  halfScreen: '50%',
  partialFull: '80%',
  fullScreen: '100%',
  content: undefined,
  fixedHeight: undefined,
} as const

type ModalButton = Pick<
  ComponentProps<typeof Button>,
  'preset' | 'onPress' | 'isLoading' | 'disabled' | 'textStyle'
> & { text: string }

type DynamicModalProps = Pick<
  ComponentProps<typeof Sheet>,
  'animationIn' | 'animationOut' | 'avoidKeyboard'
> & {
  isModalOpen: boolean
  /** Called by the close icon, the back button and a tap on the backdrop. */
  toggleModalVisibility: () => void
  /** Once the sheet has left the screen, whatever closed it. */
  onDismiss?: () => void
  type?: keyof typeof HEIGHTS
  /** For the type "fixedHeight". Up to half the window it grows with its content. */
  height?: DimensionValue
  headerText?: string
  hideHeader?: boolean
  headerStyle?: StyleProp<ViewStyle>
  headerTextStyle?: StyleProp<TextStyle>
  /** Stands between the title and the content. */
  customHeader?: ReactNode
  children?: ReactNode
  showVerticalScrollIndicator?: boolean
  buttons?: ModalButton[]
  buttonStyle?: StyleProp<ViewStyle>
  animationInDuration?: number
  animationOutDuration?: number
  disableBackDropPress?: boolean
}

/** A sheet at the foot of the screen whose content scrolls. */
export function DynamicModal({
  isModalOpen,
  toggleModalVisibility,
  onDismiss,
  type = 'partialFull',
  height,
  headerText = '',
  hideHeader = false,
  headerStyle,
  headerTextStyle,
  customHeader,
  children,
  showVerticalScrollIndicator,
  buttons = [],
  buttonStyle,
  animationInDuration = 700,
  animationOutDuration = 700,
  disableBackDropPress = false,
  ...sheetProps
}: DynamicModalProps) {
  const insets = useSafeAreaInsets()
  const window = useWindowDimensions()
  const close = () => toggleModalVisibility()
  const isFull = type === 'fullScreen'
  const corner = isFull ? 0 : 20
  const size = type === 'fixedHeight' ? height : HEIGHTS[type]
  const share = typeof size === 'string' && size.endsWith('%') ? parseFloat(size) / 100 : undefined

  return (
    <Sheet
      visible={isModalOpen}
      aria-label={headerText || 'Notice'}
      inDuration={animationInDuration}
      outDuration={animationOutDuration}
      onBack={close}
      onBackdrop={disableBackDropPress ? undefined : close}
      onHidden={onDismiss}
      {...sheetProps}
    >
      <Box
        bg="background"
        px={16}
        pt={isFull ? Math.max(25, insets.top) : 25}
        pb={Math.max(25, insets.bottom + 10)}
        borderTopLeftRadius={corner}
        borderTopRightRadius={corner}
        // In points, since a share would shrink when the keyboard takes room.
        {...(share === undefined || isFull
          ? { height: size }
          : { [share <= 0.5 ? 'minHeight' : 'height']: share * window.height })}
        // Keeps a high sheet's title below the status bar.
        mt={isFull ? 0 : insets.top}
        flexShrink={1}
      >
        {!isFull && !hideHeader && (
          <Header
            leftItem={
              <Touchable aria-label="Close" hitSlop={8} onPress={close}>
                <Icon name="close-icon-bold" size={36} />
              </Touchable>
            }
            headerText={headerText}
            titleProps={{ variant: 'header-h2-20-medium', px: 5 }}
            headerTextStyle={headerTextStyle}
            style={[{ paddingHorizontal: 0, paddingTop: 0, paddingBottom: 16 }, headerStyle]}
          />
        )}
        {customHeader}
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={showVerticalScrollIndicator}
          // Web pages are as high as the room they get.
          contentContainerStyle={{ flexGrow: 1 }}
        >
          {children}
        </ScrollView>
        {buttons.map((button, position) => (
          <Button
            key={`${position}-${button.text}`}
            {...button}
            style={[{ marginTop: 12 }, buttonStyle]}
          />
        ))}
      </Box>
    </Sheet>
  )
}
