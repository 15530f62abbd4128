import { useContext, type ReactNode } from 'react'
import type { Release } from './release'
import { ReleaseContext, ThemeContext, type DesignTheme } from './theme'

/** Hands the brand's look down to every kit component below it, in the surrounding release unless it is given one. */
export function ThemeProvider({ theme, release: given, children }: ThemeProviderProps) {
  const surrounding = useContext(ReleaseContext)
  const release = given ?? surrounding
  const { primary, secondary } = release.color
  const colors = { primary: primary[theme.brand], secondary: secondary[theme.brand] }
  return (
    <ReleaseContext value={release}>
      <ThemeContext value={{ ...release, ...theme, colors }}>{children}</ThemeContext>
    </ReleaseContext>
  )
}
type ThemeProviderProps = { theme: DesignTheme; release?: Release; children?: ReactNode }
