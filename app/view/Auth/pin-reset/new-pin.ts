import { createContext, type RefObject, use } from 'react'

/** The PIN between its two entries: in memory, and gone with the stack. */
export const NewPin = createContext<RefObject<string>>({ current: '' })

export const useNewPin = () => use(NewPin)
