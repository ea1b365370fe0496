import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { IconButton } from '@/components/icon-button/IconButton'
import { useTheme } from '@/components/theme/palette'
import { Header, P } from '@/components/typography'
import { Sheet } from '@/platform/sheet'

type Props = {
  isModalVisible: boolean
  /** Called by the button, the backdrop and the back key. */
  closeModal: () => void
  headerText: string
  subHeading?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A sheet for a few rows to choose from. */
export function ActionSheetContainer({
  isModalVisible,
  closeModal,
  headerText,
  subHeading,
  style,
  children,
}: Props) {
  const { theme } = useTheme()

  return (
    <Sheet
      visible={isModalVisible}
      aria-label={headerText}
      backdropColor={theme.darkModalBackground}
      onBack={closeModal}
      onBackdrop={closeModal}
    >
      <View style={[styles.sheet, { backgroundColor: theme.primarySurface }, style]}>
        <View style={styles.top}>
          <IconButton aria-label="Close" iconName="ios-close" onPress={closeModal} />
          <View style={styles.titles}>
            <Header text={headerText} fontsize={20} textAlign="center" />
            {subHeading ? (
              <P text={subHeading} type="dark" fontWeight="300" textAlign="center" px={20} />
            ) : null}
          </View>
          {/* As wide as the button, so that the title stands in the middle. */}
          <View style={styles.end} />
        </View>
        {children}
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  sheet: {
    paddingVertical: 25,
    paddingHorizontal: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 5 },
  titles: { flex: 1 },
  end: { width: 33 },
})
