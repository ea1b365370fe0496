import { Modal, StyleSheet, Text, View } from 'react-native'
import { create } from 'zustand'

import { colors, textVariants } from '@/components/theme/tokens'
import { typeface } from '@/components/theme/typeface'

const useIsClosed = create(() => false)

/** For systems on which an app cannot end itself. */
export const showClosedPage = () => useIsClosed.setState(true)

export function ClosedPage() {
  const isClosed = useIsClosed()
  if (!isClosed) return null

  return (
    <Modal animationType="fade">
      <View style={styles.page}>
        <Text style={styles.text}>App closed</Text>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.background,
  },
  text: { ...typeface(textVariants['body-15-regular']), color: colors['soft-tect'] },
})
