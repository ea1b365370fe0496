import { Fragment } from 'react'

import { Box, Divider } from '@/components/primitives'
import { RadioButton } from '@/components/radio-button/RadioButton'

type Props<Option> = {
  /** What is chosen here, for screen readers. */
  label: string
  options: readonly Option[]
  /** Differs from option to option. */
  nameOf: (option: Option) => string
  chosen?: Option
  onChoose: (option: Option) => void
}

/** Options below each other, of which the user picks one. */
export const RadioList = <Option,>({ label, options, nameOf, chosen, onChoose }: Props<Option>) => (
  <Box role="radiogroup" aria-label={label}>
    {options.map((option, position) => (
      <Fragment key={nameOf(option)}>
        {position > 0 && <Divider />}
        <RadioButton
          text={nameOf(option)}
          checked={chosen !== undefined && nameOf(option) === nameOf(chosen)}
          radioButtonSize={20}
          // The rows are high enough by themselves.
          hitSlop={0}
          containerStyle={{ marginTop: 0, minHeight: 56, paddingVertical: 8 }}
          textStyle={{ marginLeft: 5, fontSize: 17, lineHeight: 24 }}
          onPress={() => onChoose(option)}
        />
      </Fragment>
    ))}
  </Box>
)
