import type { ComponentProps } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import { Text } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { Checkbox as KitCheckbox } from '@/components/ui-kit/checkbox/Checkbox'

type Props = Omit<ComponentProps<typeof KitCheckbox>, 'checked' | 'children'> & {
  /** `false` is a refusal, `null` an answer to come. */
  isChecked?: boolean | null
  text: string
  textStyle?: StyleProp<TextStyle>
  isClickable?: boolean
}

export function Checkbox({
  isChecked,
  text,
  textStyle,
  isClickable = true,
  checkboxStyle,
  ...props
}: Props) {
  const { theme } = useTheme()
  const isAnswered = typeof isChecked === 'boolean'
  const fill = isAnswered && (isChecked ? theme.primaryColor : theme.error)

  return (
    <KitCheckbox
      checked={isAnswered}
      aria-checked={isChecked === null ? 'mixed' : isChecked === true}
      disabled={!isClickable}
      iconProps={{ name: isChecked ? 'ios-checkmark' : 'ios-close', size: 12 }}
      checkboxStyle={[
        {
          backgroundColor: fill || theme.secondaryColor,
          borderColor: fill || (isChecked === null ? theme.primaryColor : 'transparent'),
        },
        checkboxStyle,
      ]}
      {...props}
    >
      <Text variant="body-12-regular" color="soft-tect" style={textStyle}>
        {text}
      </Text>
    </KitCheckbox>
  )
}
