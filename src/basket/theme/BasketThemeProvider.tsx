import { createContext, useContext, type ReactNode } from 'react'
import type { BrandKey } from '../../core/brand'
import type { BasketTheme } from './BasketTheme'
import { defaultBasketTheme, palettes } from './palettes'

/** A brand's look over the common one. */
export const getBasketTheme = (brand: BrandKey) =>
  ({ ...defaultBasketTheme, ...(Object.hasOwn(palettes, brand) && palettes[brand]) }) as BasketTheme

const ThemeContext = createContext<BasketTheme>(defaultBasketTheme as unknown as BasketTheme)

/** Gives every basket view below it the brand's look. */
export const BasketThemeProvider = ({ brand, children }: { brand: BrandKey; children?: ReactNode }) => (
  <ThemeContext value={getBasketTheme(brand)}>{children}</ThemeContext>
)

export const useBasketTheme = () => useContext(ThemeContext)
