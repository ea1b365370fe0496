import { useRef, useState } from 'react'
import { Pressable, StyleSheet, type TextInput } from 'react-native'

import { FieldFrame } from '@/components/field/FieldFrame'
import { FieldInput } from '@/components/field/FieldInput'
import { Glyph, type GlyphName } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors, controls, faces } from '@/components/theme/tokens'

type Props = {
  label: string
  value: string
  onChange: (value: string) => void
  unit?: string
  maxLength?: number
  /** How far the buttons go at a time, and where they end. Typing knows no such limits. */
  step?: number
  min: number
  max: number
}

/** A number between two buttons that change it. */
export function NumberStepper({
  label,
  value,
  onChange,
  unit,
  maxLength,
  step = 1,
  min,
  max,
}: Props) {
  const input = useRef<TextInput>(null)
  const [hasFocus, setHasFocus] = useState(false)
  const number = Number(value)
  // In decimals, 64.1 less 1 is not quite 63.1.
  const change = (by: number) => onChange(String(Number((number + by).toFixed(2))))

  return (
    <Box flexDirection="row" gap={12}>
      <Step
        name={`Less: ${label}`}
        glyph="md-remove"
        isDisabled={!(number >= min + 1)}
        onPress={() => change(-step)}
      />
      <FieldFrame isFocused={hasFocus} style={styles.box}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={styles.figures}
          onPress={() => input.current?.focus()}
        >
          <Box>
            {/* An input is not as wide as its text by itself. */}
            <Text aria-hidden style={[styles.figure, styles.ruler]}>
              {value || '0'}
            </Text>
            <FieldInput
              ref={input}
              aria-label={label}
              inputMode={unit ? 'decimal' : 'numeric'}
              maxLength={maxLength}
              value={value}
              // Some keyboards have a "," in place of the point.
              onChangeText={(text) => onChange(text.replace(',', '.'))}
              onFocus={() => setHasFocus(true)}
              onBlur={() => setHasFocus(false)}
              style={[styles.figure, StyleSheet.absoluteFill]}
            />
          </Box>
          {unit && <Text style={[styles.figure, { color: colors['soft-tect'] }]}>{unit}</Text>}
        </Pressable>
      </FieldFrame>
      <Step
        name={`More: ${label}`}
        glyph="md-add"
        // Not from 99.5 to 100.5.
        isDisabled={!(number <= max - 1)}
        onPress={() => change(step)}
      />
    </Box>
  )
}

type StepProps = { name: string; glyph: GlyphName; isDisabled: boolean; onPress: () => void }

const Step = ({ name, glyph, isDisabled, onPress }: StepProps) => (
  <Touchable
    aria-label={name}
    disabled={isDisabled}
    style={[styles.step, isDisabled && { opacity: 0.5 }]}
    onPress={() => onPress()}
  >
    <Glyph name={glyph} color={colors.primary} />
  </Touchable>
)

const styles = StyleSheet.create({
  step: {
    flex: 1,
    height: controls.height,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: controls.radius,
    backgroundColor: `${colors.offWhite0004}1A`,
  },
  box: { width: 135 },
  figures: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  figure: {
    fontFamily: faces.display[600],
    fontSize: 17,
    lineHeight: 24,
    color: colors['neutral-dark-mode'],
  },
  // Room for the caret.
  ruler: { opacity: 0, paddingRight: 3 },
})
