import { useRef } from 'react'
import { Pressable, StyleSheet, type TextInput, useWindowDimensions } from 'react-native'

import { FieldInput } from '@/components/field/FieldInput'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { screenWidth } from '@/components/theme'
import { colors } from '@/components/theme/tokens'

import { type AmountInputOptions, useAmountInput } from './useAmountInput'

type Props = AmountInputOptions & {
  /** The code of the local currency. */
  currency?: string
  /** Colours the caret; the message is up to the screen. */
  error?: unknown
}

/** The figure of a money screen, typed in the local currency or in dollars. */
export function AmountInput({ currency = 'USD', error, ...options }: Props) {
  const input = useRef<TextInput>(null)
  const { fontScale } = useWindowDimensions()
  const {
    currentEditingAmount,
    amount,
    symbol,
    nonEditingAmount,
    currencySymbolToShow,
    swapEditingAmount,
    onChangeAmount,
  } = useAmountInput(options)
  const isLocal = currentEditingAmount === 'local'
  const otherCurrency = isLocal ? 'USD' : currency

  const text = amount || '0.00'
  const fontSize = Math.min(36, ROOM / (0.56 * (symbol + text).length * fontScale))
  const figure = { ...styles.figure, fontSize }

  return (
    <Box>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.row}
        onPress={() => input.current?.focus()}
      >
        <Text style={[figure, !amount && { color: colors['soft-tect'] }]}>{symbol}</Text>
        <Box>
          {/* An input is not as wide as its text by itself. */}
          <Text aria-hidden style={[figure, styles.ruler]}>
            {text}
          </Text>
          <FieldInput
            ref={input}
            aria-label={`Amount in ${isLocal ? currency : 'USD'}`}
            autoFocus
            inputMode="decimal"
            placeholder="0.00"
            selectionColor={error ? colors.red : colors.primary}
            value={amount}
            onChangeText={onChangeAmount}
            style={[figure, StyleSheet.absoluteFill]}
          />
        </Box>
      </Pressable>
      {!options.useOnlyUSD && (
        <>
          <Text variant="num-reg-16" color="soft-tect" textAlign="center">
            {currencySymbolToShow}
            {nonEditingAmount}
          </Text>
          <Touchable
            aria-label={`Enter the amount in ${otherCurrency}`}
            hitSlop={8}
            style={styles.swap}
            onPress={() => {
              swapEditingAmount()
              // In a browser the button has taken it.
              input.current?.focus()
            }}
          >
            <Icon name="swap" size={34} />
            <Text variant="body-12-regular" color="soft-tect">
              {otherCurrency}
            </Text>
          </Touchable>
        </>
      )}
    </Box>
  )
}

/** Beside the button for the other currency. Long amounts are set smaller to stay within. */
const ROOM = screenWidth - 130

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', minHeight: 48, alignItems: 'center' },
  figure: {
    fontFamily: 'TomatoGrotesk-SemiBold',
    lineHeight: 44,
    letterSpacing: -0.7,
    color: colors['neutral-dark-mode'],
  },
  // Room for the caret.
  ruler: { opacity: 0, paddingRight: 3 },
  swap: { position: 'absolute', right: 0, top: 0, alignItems: 'center', gap: 2 },
})
