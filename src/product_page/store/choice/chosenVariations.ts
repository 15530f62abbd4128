import {
  capitalize,
  getAllVarsWithUniqueValuesAvailable,
  selectOffersBySellerId,
  selectSkuById,
  type Variations,
  type VariationValues,
} from '../../../offers'
import type { PageQuery } from '../../product/visit'
import type { ProductSale } from './productSale'

type Choice = Omit<ProductSale, 'selectedVars'> & {
  /** Of the page's address, where the choice stands. */
  query: PageQuery
}

/** What the customer has chosen, with what needs no choice; else what a partner's link leads to. */
export function chosenVariations({ skus, variations, offers, query }: Choice): Variations {
  const named = Object.entries(query).map(([name, value]) => [capitalize(name), value ?? ''] as const)
  const chosen = {
    ...getAllVarsWithUniqueValuesAvailable(offers, skus, variations),
    ...Object.fromEntries(named.filter(([type, value]) => valuesOf(variations, type).includes(value))),
  }
  if (Object.keys(chosen).length) return chosen
  const isPromoted = (has(query, 'opn') && has(query, 'sellerId')) || has(query, 'hl')
  const [first] = isPromoted ? selectOffersBySellerId(offers, query.sellerId) : []
  return selectSkuById(skus, first?._links?.sku?.id).variations ?? {}
}

const has = (query: PageQuery, name: string) => query[name] !== undefined
const valuesOf = (variations: VariationValues, type: string) =>
  (Object.hasOwn(variations, type) && variations[type]) || []
