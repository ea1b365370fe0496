import { CodeBoxes } from '@/components/code-keypad/CodeBoxes'

type Props = {
  pin: string
  showPIN?: boolean
  error?: boolean
  /** Marks the filled boxes, as `showPIN` does. */
  validateOnInput?: boolean
}

/** Shows a code that is typed elsewhere. */
export function PINInput({ pin, showPIN = false, error = false, validateOnInput = false }: Props) {
  return (
    <CodeBoxes
      length={6}
      value={Array.from(pin)}
      showPIN={showPIN}
      borderColor={(character) =>
        error ? 'red' : character && (showPIN || validateOnInput) ? 'teal001' : 'lightStroke'
      }
    />
  )
}
