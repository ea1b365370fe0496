import type { ComponentProps, ReactElement } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import { Button } from '@/components/buttons/Button'
import { Icon, type IconName } from '@/components/icons'
import { Box, Grid, Row, Text, type TextProps } from '@/components/primitives'
import { spacing } from '@/components/theme'

type IconProps = Partial<ComponentProps<typeof Icon>>
type CellProps = ComponentProps<typeof Row>

type HeaderProps = {
  /** The name of an icon, drawn as a button, or an element. */
  leftItem?: IconName | ReactElement
  rightItem?: IconName | ReactElement
  onLeftPress?: () => void
  onRightPress?: () => void
  leftIconProps?: IconProps
  rightIconProps?: IconProps
  leftProps?: CellProps
  rightProps?: CellProps
  headerText?: string | ReactElement
  titleProps?: TextProps
  headerTextStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

const ICON_SIZE = spacing.larger + spacing.tiny

export function Header({
  leftItem,
  rightItem,
  onLeftPress,
  onRightPress,
  leftIconProps,
  rightIconProps,
  leftProps,
  rightProps,
  headerText,
  titleProps,
  headerTextStyle,
  style,
}: HeaderProps) {
  return (
    <Grid gap={8} px="m" py={20} alignVertical="center" style={style}>
      <Row width="content" {...leftProps}>
        <SideItem item={leftItem} onPress={onLeftPress} iconProps={leftIconProps} />
      </Row>
      <Row alignItems="center" justifyContent="center">
        {typeof headerText === 'object' ? (
          headerText
        ) : headerText ? (
          <Text
            role="heading"
            variant="header-h1-24-bold"
            textAlign="center"
            style={headerTextStyle}
            {...titleProps}
          >
            {headerText}
          </Text>
        ) : null}
      </Row>
      <Row width="content" {...rightProps}>
        <SideItem item={rightItem} onPress={onRightPress} iconProps={rightIconProps} />
      </Row>
    </Grid>
  )
}

/** Where the name of the icon says how it looks, not what it does. */
const LABELS: Partial<Record<IconName, string>> = {
  'close-icon-bold': 'Close',
  'dark-square-arrow': 'Options',
}

type SideItemProps = {
  item?: IconName | ReactElement
  onPress?: () => void
  iconProps?: IconProps
}

function SideItem({ item, onPress, iconProps }: SideItemProps) {
  // Keeps the title in the middle.
  if (!item) return <Box width={ICON_SIZE} height={ICON_SIZE} />
  if (typeof item !== 'string') return item

  const icon = <Icon name={item} size={ICON_SIZE} {...iconProps} />
  const label = item.includes('back') ? 'Back' : (LABELS[item] ?? item.replaceAll('-', ' '))
  return onPress ? (
    <Button preset="link" aria-label={label} onPress={() => onPress()}>
      {icon}
    </Button>
  ) : (
    icon
  )
}
