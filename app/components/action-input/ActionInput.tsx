import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { FieldFrame } from '@/components/field/FieldFrame'
import { Text, Touchable } from '@/components/primitives'

type Props = {
  /** Shows until there is a value. */
  label: string
  value?: string
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  onPress: () => void
}

/** Looks like a field, and opens something to choose from. */
export const ActionInput = ({ label, value = '', leftIcon, rightIcon, onPress }: Props) => (
  <FieldFrame isFocused={value !== ''}>
    <Touchable aria-label={`${label} ${value}`.trim()} style={styles.content} onPress={onPress}>
      {leftIcon}
      <Text
        variant="button-15-bold"
        color={value ? 'primary' : 'soft-tect'}
        flex={1}
        numberOfLines={1}
      >
        {value || label}
      </Text>
      {rightIcon}
    </Touchable>
  </FieldFrame>
)

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
})
