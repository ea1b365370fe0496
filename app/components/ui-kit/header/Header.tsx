import { NavigationContext } from '@react-navigation/native'
import { isValidElement, type ReactElement, type ReactNode, use } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import { Header as HeaderBar } from '@/components/header-bar/Header'
import { BackIcon } from '@/components/icons'
import { Text, Touchable } from '@/components/primitives'
import { getComputedHeight } from '@/components/theme'

type Slot = (() => ReactNode) | ReactElement | { text: string; style?: StyleProp<TextStyle> }

type HeaderProps = {
  /** What stands at the left: the back icon, or `LeftComponent` with or without a way back. */
  type?: 'with-back-icon-only' | 'other-icon' | 'no-icon'
  LeftComponent?: Slot
  CenterComponent?: Slot
  RightComponent?: Slot
  /** Instead of going back to the previous screen. */
  onBackPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  /** Keeps the ends off the edges of the screen. */
  space?: boolean
}

export function Header({
  type = 'with-back-icon-only',
  LeftComponent,
  CenterComponent,
  RightComponent,
  onBackPress,
  containerStyle,
  space = false,
}: HeaderProps) {
  const navigation = use(NavigationContext)
  const goBack = () => {
    if (onBackPress) onBackPress()
    else if (navigation?.canGoBack()) navigation.goBack()
  }

  const ownLeft = type !== 'with-back-icon-only' && LeftComponent && drawSlot(LeftComponent)
  const left =
    type === 'no-icon' && ownLeft ? (
      ownLeft
    ) : (
      <Touchable aria-label="Back" hitSlop={8} onPress={goBack}>
        {ownLeft || <BackIcon width={36} height={36} />}
      </Touchable>
    )

  return (
    <HeaderBar
      leftItem={left}
      headerText={CenterComponent && drawSlot(CenterComponent)}
      rightItem={RightComponent && drawSlot(RightComponent)}
      style={[
        {
          paddingTop: getComputedHeight(25),
          paddingBottom: getComputedHeight(20),
          paddingHorizontal: 0,
        },
        containerStyle,
        space && { paddingHorizontal: 20 },
      ]}
    />
  )
}

function drawSlot(slot: Slot) {
  if (isValidElement(slot)) return slot
  if ('text' in slot) {
    return (
      <Text role="heading" variant="header-h1-24-bold" textAlign="center" style={slot.style}>
        {slot.text}
      </Text>
    )
  }
  return <Drawn draw={slot} />
}

/** Keeps what is drawn in place, though callers write a new function for each render. */
const Drawn = ({ draw }: { draw: () => ReactNode }) => draw()
