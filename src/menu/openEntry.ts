import { addQueryParam, orProduct, targetOf, type Open } from '../core/links'
import type { MenuEntry } from './menuRows'

const targetOfEntry = (entry: MenuEntry) => targetOf(entry, ['link', 'linkUrl'])
export const linkOf = (entry: MenuEntry) => targetOfEntry(entry)?.link ?? ''

/** Whether an entry leads to a product's page. */
export function leadsToProduct(entry: MenuEntry) {
  const target = orProduct(targetOfEntry(entry))
  return Boolean(target && 'product' in target)
}

/** Opens an entry's product or page; the page learns of its title. */
export function openEntry(open: Open, entry: MenuEntry) {
  const link = linkOf(entry)
  if (leadsToProduct(entry)) open(orProduct({ link }))
  else open({ link: addQueryParam(link, 'title', entry.title) || link })
}
