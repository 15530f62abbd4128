import { blockTypes } from '../content_blocks'
import type { PublishedTypes } from '../content_engine'
import { furniture, garageTabs, postalCodeCheck, toysFilter } from '../home_hotsite'
import { publishedProduct } from '../product_page'

/** What draws each type that editors can publish. */
export const publishedTypes: PublishedTypes = {
  ...blockTypes,
  'furniture-select': () => furniture,
  garage: () => garageTabs,
  product: () => publishedProduct,
  'zemba-cep-prime': () => postalCodeCheck,
  'zemba-toys-filter': () => toysFilter,
}
