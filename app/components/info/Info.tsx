import type { StyleProp, TextStyle } from 'react-native'

import { Icon, type IconName } from '@/components/icons'
import { Box, type BoxProps, Text, Touchable } from '@/components/primitives'

type Props = BoxProps & {
  iconName?: IconName
  text?: string
  textStyle?: StyleProp<TextStyle>
  /** Makes the whole banner a button. */
  onPress?: () => void
  linkText?: string
}

/** A banner with a notice. */
export function Info({ iconName = 'info', text, textStyle, onPress, linkText, ...props }: Props) {
  const banner = (
    <Box
      flexDirection="row"
      alignItems="center"
      p="m"
      marginVertical="m"
      borderRadius="s"
      backgroundColor="neutral-grey"
      {...props}
    >
      <Icon name={iconName} />
      <Box flex={1} ml={12}>
        <Text variant="body-13-regular" style={textStyle}>
          {text}
        </Text>
        {linkText ? (
          <Text variant="body-13-regular" color="teal002">
            {linkText}
          </Text>
        ) : null}
      </Box>
    </Box>
  )
  if (!onPress) return banner

  return (
    <Touchable role={linkText ? 'link' : 'button'} onPress={onPress}>
      {banner}
    </Touchable>
  )
}
