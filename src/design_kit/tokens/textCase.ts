/*
 * Gives each brand's letter case for two kinds of text, as values for a style's textTransform.
 */
import type { ByBrand } from './byBrand'

type Case = 'lowercase' | 'uppercase' | 'none'

export const textTransform: Record<'default' | 'custom', ByBrand<Case>> = {
  default: { ovra: 'lowercase', teka: 'none', pilo: 'uppercase', vrun: 'uppercase' },
  custom: { ovra: 'lowercase', teka: 'none', pilo: 'none', vrun: 'none' },
}
