import type { ReactNode } from 'react'
import { ThemeProvider as KitThemeProvider, type DesignTheme } from '../design_kit'
import { legacyRelease } from './release'

/** Draws the kit's components below it as the older release did; of the caller's theme only the brand counts. */
export const ThemeProvider = ({ theme, children }: ThemeProviderProps) => (
  <KitThemeProvider theme={{ brand: theme.brand }} release={legacyRelease}>
    {children}
  </KitThemeProvider>
)
type ThemeProviderProps = { theme: Pick<DesignTheme, 'brand'>; children?: ReactNode }
