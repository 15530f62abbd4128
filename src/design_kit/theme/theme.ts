import { createContext, useContext } from 'react'
import type { BrandKey } from '../../core/brand'
import { currentRelease, type Release } from './release'

/** What a caller says of the theme; the brand key is all that the screens give. */
export type DesignTheme = {
  brand: BrandKey
  version?: string
  textColor?: string
  colors?: { primary?: string; secondary?: string }
}

/** What components draw with: the brand and the tokens of the kit's release. */
export type Theme = DesignTheme & Release

export const ReleaseContext = createContext(currentRelease)
export const ThemeContext = createContext(currentRelease as Theme)

/** The nearest provider's theme, or the one given to the component itself in the provider's release. */
export function useTheme(given?: DesignTheme): Theme {
  const release = useContext(ReleaseContext)
  const provided = useContext(ThemeContext)
  return given ? { ...release, ...given } : provided
}
