import { type StyleProp, TextInput, type TextStyle } from 'react-native'
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated'

import { typeface } from '@/components/theme/typeface'

const AnimatedInput = Animated.createAnimatedComponent(TextInput)

type Props = {
  'aria-label': string
  texts: string[]
  /** Which of them shows. */
  index: SharedValue<number>
  style?: StyleProp<TextStyle>
}

/** Follows a finger without a render, which among texts only those of inputs can. */
export function LiveText({ texts, index, style, ...props }: Props) {
  const animatedProps = useAnimatedProps(() => ({ text: texts[index.get()] ?? '' }) as object)

  return (
    <AnimatedInput
      {...props}
      readOnly
      tabIndex={-1}
      pointerEvents="none"
      underlineColorAndroid="transparent"
      defaultValue={texts[0]}
      animatedProps={animatedProps}
      style={[{ padding: 0, includeFontPadding: false }, typeface(style)]}
    />
  )
}
