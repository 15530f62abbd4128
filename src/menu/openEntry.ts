import type { ScreenConfigs } from '../core/config'
import { getProductIdFromLink, isProductPageLink, openProductPage } from '../core/links'
import { HotsiteService, type Opener } from '../listing'
import type { MenuEntry } from './menuRows'

export const linkOf = ({ link, linkUrl }: MenuEntry) => link || linkUrl || ''

/** The product whose page an entry leads to. */
export const productOf = (entry: MenuEntry) =>
  isProductPageLink(linkOf(entry)) ? getProductIdFromLink(linkOf(entry)) : undefined

/** Opens an entry's link; a product's page at once, any other page through the menu's guard against double taps. */
export function openEntry(menu: Opener, { brand }: ScreenConfigs, entry: MenuEntry) {
  const productId = productOf(entry)
  const link = linkOf(entry)
  if (productId) void openProductPage(brand, productId)
  else if (entry.title && link) HotsiteService.openNavigationDeepLinkWithTitle(menu, link, entry.title)
  else HotsiteService.openNavigationDeepLink(menu, link)
}
