import { useRef, useState } from 'react'

/**
 * A sheet that leads on. A screen that opens while the sheet is still up stays out of reach on
 * phones, so `exit` closes it and goes on once it has left: `<DynamicModal {...sheet.props}>`.
 */
export function useSheetExit(isOpenAtFirst = false) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst)
  const next = useRef<() => void>(undefined)

  const close = () => setIsOpen(false)

  return {
    isOpen,
    open: () => setIsOpen(true),
    close,
    exit: (goOn: () => void) => {
      next.current = goOn
      close()
    },
    props: {
      isModalOpen: isOpen,
      toggleModalVisibility: close,
      onDismiss: () => {
        const goOn = next.current
        next.current = undefined
        goOn?.()
      },
    },
  }
}
