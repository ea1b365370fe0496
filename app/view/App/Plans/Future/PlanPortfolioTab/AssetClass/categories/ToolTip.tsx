import { StyleSheet } from 'react-native'

import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { text: string; hideToolTip: () => void }

/** Explains what stands above it. */
export const ToolTip = ({ text, hideToolTip }: Props) => (
  <Box style={styles.frame}>
    <Text variant="body-12-regular" color="soft-tect" flexShrink={1}>
      {text}
    </Text>
    <Touchable aria-label="Close" hitSlop={16} onPress={() => hideToolTip()}>
      <Icon name="x" size={12} />
    </Touchable>
  </Box>
)

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.offWhite0003,
    backgroundColor: 'rgba(241, 243, 245, 1)',
  },
})
