import { StyleSheet } from 'react-native'

import { Box, Text, Touchable } from '@/components/primitives'
import { shadows } from '@/components/theme/tokens'

type Props = {
  text: string
  /** Adds the button "Why this rate?". */
  onShowRates?: () => void
}

/** What a dollar costs. */
export function RatePill({ text, onShowRates }: Props) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      gap={8}
      pl={14}
      pr={onShowRates ? 4 : 14}
      height={44}
      borderWidth={1}
      borderColor="offWhite0003"
      borderRadius={22}
      bg="background"
    >
      <Text variant="body-12-regular">{text}</Text>
      {onShowRates && (
        <Touchable hitSlop={5} style={styles.button} onPress={onShowRates}>
          <Text variant="button-14-medium" fontSize={12} color="primary">
            Why this rate?
          </Text>
        </Touchable>
      )}
    </Box>
  )
}

const styles = StyleSheet.create({
  button: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: 'white',
    boxShadow: shadows.raised,
  },
})
