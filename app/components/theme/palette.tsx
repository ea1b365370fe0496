import { createContext, type ReactNode, useContext, useMemo, useState } from 'react'

import { colors } from './tokens'

const light = {
  primaryColor: colors.teal001,
  secondaryColor: colors.teal004,
  primaryTextColor: '#838F91',
  primarySurface: '#fff',
  modalBackground: 'rgba(8, 152, 160, 0.3)',
  darkModalBackground: 'rgba(0, 0, 0, 0.6)',
  inputBackground: 'rgba(230, 245, 246, 0.2)',
  viewBackground: '#B5E0E3',
  lightView: 'rgba(230, 245, 246, 0.5)',
  lightText: 'rgba(131, 143, 145, 0.1)',
  grey300: 'rgba(131,143,145, 0.3)',
  tertiaryColor: '#012224',
  tabBackground: 'rgba(118, 118, 128, 0.12)',
  error: '#C81C1C',
  success: '#4CD964',
  warning: '#FF9C00',
  skeletonBone: '#E1E9EE',
  lightGrey: 'rgba(181, 181, 181, 0.2)',
  black900: '#000',
  grey700: '#F7F7FA',
  grey25: 'rgba(131, 143, 145, 0.25)',
  grey05: 'rgba(131, 143, 145, 0.05)',
  red10: 'rgba(200, 28, 28, 0.1)',
  green20: 'rgba(76, 217, 100, 0.2)',
  orange200: 'rgba(255, 156, 0, 0.2)',
  grey400: '#B5B5B5',
  maroon: '#BC1058',
  maroon10: 'rgba(188, 16, 88, 0.1)',
  purple: '#866DC5',
  secondaryButton: 'rgba(113, 135, 156, 0.1)',
  inactiveTabText: '#71879C',
  softBlack: '#222222',
  green: '#27BF41',
  orange: '#FE7122',
  indigo: '#B80074',
  gray: '#333333',
  inactiveRed: '#EB5757',
  inactiveText: '#94A1AD',
  offWhite: '#71879C1A',
  lightStroke: 'rgba(113, 135, 156, 0.2)',
  softText: '#71879C',
  lightRed: 'rgba(235, 87, 87, 0.15)',
  neutral: '#171C22',
  offWhite2: 'rgba(113, 135, 156, 0.1)',
  offWhite3: 'rgba(113, 135, 156, 0.1)',
}

const dark = {
  primaryColor: 'blue',
  secondaryColor: 'yellow',
  primaryTextColor: 'white',
  primarySurface: 'green',
  modalBackground: 'purple',
  tertiaryColor: '#012224',
  error: '#C81C1C',
  success: '#4CD964',
  warning: '#FF9C00',
  black3: '#000000',
  black2: '#292F33',
}

/** Named colours of one mode. A name that the dark palette lacks leaves the style unset. */
export type ThemePalette = typeof light
export type ThemeMode = 'light' | 'dark'

type ThemeContextValue = { mode: ThemeMode; theme: ThemePalette; toggle: () => void }

/** For styles built once at load; they do not follow the mode. */
export const themeColors = { light, dark: dark as typeof dark & ThemePalette }

export const getTheme = (mode: ThemeMode): ThemePalette => themeColors[mode]

export const ThemeManagerContext = createContext<ThemeContextValue>({
  mode: 'light',
  theme: light,
  toggle: () => {},
})

export const useTheme = () => useContext(ThemeManagerContext)

export function ThemeManager({ children }: { children?: ReactNode }) {
  const [mode, setMode] = useState<ThemeMode>('light')

  const value = useMemo(
    () => ({
      mode,
      theme: getTheme(mode),
      toggle: () => setMode((current) => (current === 'light' ? 'dark' : 'light')),
    }),
    [mode],
  )

  return <ThemeManagerContext value={value}>{children}</ThemeManagerContext>
}
