import { StyleSheet, View } from 'react-native'

import { IconButton } from '@/components/icon-button/IconButton'
import { Glyph } from '@/components/icons/Glyph'
import { Circle, Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { P } from '@/components/typography'
import { Sheet } from '@/platform/sheet'

type Props = {
  isModalVisible: boolean
  closeModal: () => void
  /** Leaves the sheet open. */
  triggerAction: () => void
  onModalHide?: () => void
}

/** Asks whether a card shall be deleted. */
export function SmallModal({ isModalVisible, closeModal, triggerAction, onModalHide }: Props) {
  const { theme } = useTheme()

  return (
    <Sheet
      visible={isModalVisible}
      aria-label="Delete Card?"
      backdropColor={theme.darkModalBackground}
      inDuration={100}
      outDuration={100}
      onBack={closeModal}
      onBackdrop={closeModal}
      onHidden={onModalHide}
    >
      <View style={[styles.sheet, { backgroundColor: theme.primarySurface }]}>
        <View style={styles.header}>
          <IconButton aria-label="Close" iconName="ios-close" onPress={closeModal} />
          <P text="Delete Card?" fontsize={20} type="dark" />
          <View />
        </View>
        <Touchable style={styles.row} onPress={triggerAction}>
          <Circle size={33} style={{ backgroundColor: theme.red10 }}>
            <Glyph name="ios-trash" size={20} color={theme.error} />
          </Circle>
          <P text="Delete this card" type="dark" fontWeight="300" />
        </Touchable>
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  sheet: { height: 170, padding: 20, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginRight: 30,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 20 },
})
