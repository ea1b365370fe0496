import { Box, Circle, Text, Touchable } from '@/components/primitives'

type Props = { selected?: number; onSelect: (day: number) => void }

/** Every month has these. */
const DAYS = Array.from({ length: 28 }, (_, index) => index + 1)

export const DayGrid = ({ selected, onSelect }: Props) => (
  <Box role="radiogroup" aria-label="Day of the month" flexDirection="row" flexWrap="wrap">
    {DAYS.map((day) => (
      <Touchable
        key={day}
        role="radio"
        aria-checked={day === selected}
        style={styles.day}
        onPress={() => onSelect(day)}
      >
        <Circle size={40} bg={day === selected ? 'teal001' : 'background'}>
          <Text variant="num-reg-18" color={day === selected ? 'white' : 'neutral-dark-mode'}>
            {day}
          </Text>
        </Circle>
      </Touchable>
    ))}
  </Box>
)

const styles = {
  day: {
    // Phones round an exact seventh up on some widths, and would break the line after six.
    width: '14.28%',
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
  },
} as const
