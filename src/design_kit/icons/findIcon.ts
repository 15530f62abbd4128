import type { BrandKey } from '../../core/brand'
import { brandIcons } from './brandIcons'
import { commonIcons } from './commonIcons'
import type { Drawing } from './Drawing'
import { productIcons } from './productIcons'
import { sealIcons } from './sealIcons'

/** The brand's own drawing of an icon, else the one that all brands share. */
export function findIcon(brand: BrandKey, name = ''): Drawing | undefined {
  const key = name.toLowerCase()
  const sets = brandIcons[brand] ? [brandIcons[brand], commonIcons, productIcons, sealIcons] : []
  const set = sets.find((icons) => Object.hasOwn(icons, key))
  return set?.[key]
}
