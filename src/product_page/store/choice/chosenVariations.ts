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
  /** The query of the page's address, which stores the choice. */
  query: PageQuery
}

/**
 * The variations that the customer has chosen or that have no alternative; else those of the offer in a partner's link.
 */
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
