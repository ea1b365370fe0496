import type { caret as native } from './caret'

export const caret: typeof native = {
  moveTo: (input, position) => {
    const element = input as unknown as Partial<HTMLInputElement> | null
    // Missing in unit tests.
    element?.setSelectionRange?.(position, position)
  },
}
