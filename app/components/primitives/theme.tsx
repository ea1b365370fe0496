import { createContext, type ReactNode, useContext } from 'react'

import { colors, radii, spacing, textVariants } from '@/components/theme/tokens'

const tokens = { colors, spacing, radii, textVariants }

export type Theme = typeof tokens

const ThemeContext = createContext(tokens)

export const useTheme = () => useContext(ThemeContext)

export function ThemeProvider({ children }: { children?: ReactNode }) {
  return <ThemeContext value={tokens}>{children}</ThemeContext>
}
