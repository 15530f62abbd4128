import { addQueryParam, openOnce, orProduct, targetOf, type Open } from '../core/links'
import type { MenuEntry } from './menuRows'

const targetOfEntry = (entry: MenuEntry) => targetOf(entry, ['link', 'linkUrl'])
export const linkOf = (entry: MenuEntry) => targetOfEntry(entry)?.link ?? ''

/** The product whose page an entry leads to. */
export function productOf(entry: MenuEntry) {
  const target = orProduct(targetOfEntry(entry))
  return target && 'product' in target ? target : undefined
}

/** Opens what an entry leads to. Products are throttled one by one, other pages for the menu as a whole. */
export function openEntry(open: Open, entry: MenuEntry) {
  const link = linkOf(entry)
  const product = productOf(entry)
  if (product) openOnce(entry, product)
  else open({ link: addQueryParam(link, 'title', entry.title) || link })
}
