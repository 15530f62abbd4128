import type { BrandKey } from '../../src/core/brand'

/** The names that every brand's app registers. */
export const commonScreens = [
  'Home',
  'Hotsite',
  'Menu',
  'ProductList',
  'Search',
  'Dorer',
  'Wishlist',
  'ProductPage',
  'Finance',
  'MyAccount',
  'Basket',
  'Inbox',
]
/** The names of a brand's own screens. */
export const ownScreens: Record<BrandKey, string[]> = { ovra: [], teka: [], pilo: [], vrun: [] }
