import { type StyleProp, TextInput, type TextStyle, useWindowDimensions } from 'react-native'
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

/** Room for the longest of some amounts. An input does not grow with its text. */
export function useAmountWidth(texts: string[], fontSize: number) {
  const { fontScale } = useWindowDimensions()
  return 0.6 * fontSize * fontScale * Math.max(...texts.map(({ length }) => length))
}
