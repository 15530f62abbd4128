import type { Theme } from '../theme/theme'
import { everyBrand } from '../tokens/byBrand'

/** The colour of the line under a select's box. */
export function getSelectColorStyles({ brand, color }: Theme, variant?: string) {
  if (variant === 'error') return color.error.medium[brand]
  return (variant === 'info' ? color.primary : color.grey.light)[brand]
}

/** The corners of a select's box and list. */
export const getSelectStyles = ({ brand }: Theme) => ({ borderRadius: corners[brand] })
const corners = { ...everyBrand(0), teka: 5 }
