import { createContext } from 'react'

/** Whether a tab bar stands below the page and keeps it clear of the system's own bar. */
export const AboveTabBar = createContext(false)
