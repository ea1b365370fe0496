import { createContext, type Dispatch, use } from 'react'

/** The PIN between its two entries, and how to set it: in memory, and gone with the stack. */
export const NewPin = createContext<[pin: string, setPin: Dispatch<string>]>(['', () => {}])

export const useNewPin = () => use(NewPin)
