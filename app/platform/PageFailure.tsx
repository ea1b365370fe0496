import { StyleSheet, Text, View } from 'react-native'

import { colors, spacing, textVariants } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'

import { PanelButton } from './PanelButton'

type Props = { text: string; button: string; onPress: () => void }

/** Takes the place of a web view that has nothing to show. */
export const PageFailure = ({ text, button, onPress }: Props) => (
  <View style={styles.page}>
    <Text style={styles.text}>{text}</Text>
    <PanelButton text={button} look="secondary" onPress={onPress} />
  </View>
)

const styles = StyleSheet.create({
  page: {
    flex: 1,
    padding: spacing.l,
    gap: spacing.l,
    justifyContent: 'center',
    backgroundColor: colors.background,
  },
  text: {
    ...typeface(textVariants['body-15-regular']),
    color: colors['neutral-dark-mode'],
    textAlign: 'center',
  },
})
