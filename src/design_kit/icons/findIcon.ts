import type { BrandKey } from '../../core/brand'
import { badgeIcons } from './badgeIcons'
import { brandIcons } from './brandIcons'
import { cardIcons } from './cardIcons'
import { categoryIcons } from './categoryIcons'
import type { Drawing } from './Drawing'
import { offeredServiceIcons } from './offeredServiceIcons'
import { paymentIcons } from './paymentIcons'
import { productIcons } from './productIcons'
import { serviceIcons } from './serviceIcons'
import { signIcons } from './signIcons'

/** Searched in this order; a set is loaded only when the search reaches it. */
const sharedSets = [
  () => signIcons,
  () => productIcons,
  () => paymentIcons,
  () => badgeIcons,
  () => cardIcons,
  () => serviceIcons,
  () => offeredServiceIcons,
  () => categoryIcons,
]

/** The brand's own drawing of an icon, else the one that all brands share. */
export function findIcon(brand: BrandKey, name = ''): Drawing | undefined {
  const key = name.toLowerCase()
  const own = brandIcons[brand]
  const set = own && [() => own, ...sharedSets].find((icons) => Object.hasOwn(icons(), key))
  return set?.()[key]
}
