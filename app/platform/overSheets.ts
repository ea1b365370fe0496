import { createContext, type ReactNode } from 'react'

/** Drawn over every sheet, since sheets cover all that the app itself draws above its pages. */
export const OverSheets = createContext<ReactNode>(null)
