import { createContext, useContext, type ReactNode } from 'react'
import type { BrandKey } from '../../core/brand'
import type { BasketTheme } from './BasketTheme'
import { defaultBasketTheme, palettes } from './palettes'

/** The common theme, with the brand's own values. */
export const getBasketTheme = (brand: BrandKey) =>
  ({ ...defaultBasketTheme, ...(Object.hasOwn(palettes, brand) && palettes[brand]) }) as BasketTheme

const ThemeContext = createContext<BasketTheme>(defaultBasketTheme as unknown as BasketTheme)

/** Provides the brand's theme to the basket's views. */
export const BasketThemeProvider = ({ brand, children }: { brand: BrandKey; children?: ReactNode }) => (
  <ThemeContext value={getBasketTheme(brand)}>{children}</ThemeContext>
)

export const useBasketTheme = () => useContext(ThemeContext)
