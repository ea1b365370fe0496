import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import { Pressable, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { colors, spacing } from '@/components/theme/tokens'

/** Stays clear of the controls at the foot of a player. */
export function VideoBackButton({ onPress }: { onPress: () => void }) {
  return (
    <SafeAreaView edges={['top']} style={styles.corner}>
      <Pressable role="button" aria-label="Back" onPress={onPress} style={styles.button}>
        <ArrowLeft color={colors.white} size={24} />
      </Pressable>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0, padding: spacing.s },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    // Arrow and ground stand out on bright pictures too.
    backgroundColor: 'rgba(1, 34, 36, 0.5)',
  },
})
