/*
 * Fills in the defaults of a card in one place and hands the same set to one of three drawings.
 * The resolved theme goes into the context, so the parts below read it with useTheme() and need no
 * theme prop.
 */
import { ThemeContext, useTheme } from '../theme/theme'
import { ProductCardCover } from './cover/ProductCardCover'
import { ProductCardFirst } from './first/ProductCardFirst'
import type { ProductCardProps } from './ProductCardProps'
import { ProductCardSecond } from './second/ProductCardSecond'

/** One product on a shelf or in a list. The theme's version picks the card's generation; screens get the first. */
export function ProductCard({ theme: given, ...props }: ProductCardProps) {
  const theme = useTheme(given)
  const {
    inStock = true,
    placeholder = true,
    topInfo = true,
    variant = 'default',
    size = 'md',
    ...rest
  } = props
  // A default replaces undefined only, so a null spacing stays null and keeps its own meaning.
  const { spacing = 'sm', outOfStockMessage = 'Ops! Já vendemos todo o estoque.', ...more } = rest
  const card = { ...more, inStock, placeholder, topInfo, variant, size, spacing, outOfStockMessage }
  // Any other version, or none, draws the first generation, whatever `cover` says.
  const isSecond = theme.version === '2'
  return (
    <ThemeContext value={theme}>
      {!isSecond && <ProductCardFirst {...card} />}
      {isSecond && (props.cover ? <ProductCardCover {...card} /> : <ProductCardSecond {...card} />)}
    </ThemeContext>
  )
}
