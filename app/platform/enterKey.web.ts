import { isInFront } from '@/platform/isInFront.web'

import type { enterKey as nativeKey, mainButton as nativeButton } from './enterKey'

const STEPS = 'input:not([type="checkbox"], [type="range"]), textarea, [data-main]'

/** In the last field of a form Enter presses its main button. */
export const enterKey: typeof nativeKey = {
  blurOnSubmit: false,
  onSubmitEditing: ({ target }) => {
    const field = target as unknown as HTMLElement
    // It keeps the focus for a moment after its page has gone: the next button may be one that pays.
    if (!isInFront(field)) return
    const next = [...document.querySelectorAll<HTMLElement>(STEPS)].find(
      (step) =>
        field.compareDocumentPosition(step) & Node.DOCUMENT_POSITION_FOLLOWING && isInFront(step),
    )
    if (!next?.dataset.main) return
    next.click()
    // Which the button takes away: after a refusal the user goes on typing.
    field.focus()
  },
}

export const mainButton: typeof nativeButton = { dataSet: { main: 'true' } }
