import { colors } from '@/components/theme/tokens'

import type { Slider as Native } from './slider'

/** The browser's own, which also takes the arrow keys: those need the focus, which `disabled` takes. */
export const Slider: typeof Native = ({
  min = 0,
  max = 1,
  trackColor = colors.teal001,
  disabled = false,
  onChange,
  ...props
}) => (
  <input
    type="range"
    {...props}
    min={min}
    max={max}
    aria-disabled={disabled}
    onChange={(event) => !disabled && onChange(event.target.valueAsNumber)}
    style={{ width: '100%', height: 44, margin: 0, accentColor: trackColor }}
  />
)
