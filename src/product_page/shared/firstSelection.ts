import {
  getAllVarsWithUniqueValuesAvailable,
  getVariationsBySkuId,
  selectOffersBySellerId,
  type OfferRecord,
  type Variations,
} from '../../offers'
import type { ProductSale } from '../store/choice/productSale'
import type { PageQuery } from '../product/visit'

type Opened = ProductSale & {
  readonly pickUpStoreOffers: readonly OfferRecord[]
  readonly query: PageQuery
  /** Whether to choose the first offer: on promotional visits, and for assorted products. */
  readonly takesFirst: boolean
  /** The voltage of the customer's home, if it is known. */
  readonly voltage?: string
  /** Whether customers choose a condition too. */
  readonly hasConditions: boolean
}

/** The variations that the page chooses for the customer when it opens, as parameters of its address. */
export function firstSelection(opened: Opened): PageQuery {
  const { skus, variations, selectedVars, offers, pickUpStoreOffers, query } = opened
  const voltage = opened.voltage?.toLowerCase()
  const ofSeller = selectOffersBySellerId(offers, query.sellerId)
  const variationsOf = (offer?: OfferRecord) => getVariationsBySkuId(skus, offer?._links?.sku?.id) ?? {}

  const [first] = offers.length ? ofSeller : selectOffersBySellerId(pickUpStoreOffers, query.sellerId)
  if (opened.takesFirst && first) {
    const { condition } = first
    const open = Object.entries(asQuery(variationsOf(first))).filter(([name]) => !query[name])
    return { ...Object.fromEntries(open), ...(opened.hasConditions && { condition }) }
  }
  // Variations that a link or the customer has chosen are kept.
  const isOpen = (selection: PageQuery) =>
    Object.entries(selection).every(([name, value]) => !query[name] || query[name] === value)
  const ofHome = { voltagem: voltage }
  if (voltage && variations.Voltagem?.includes(voltage) && isOpen(ofHome)) return ofHome
  const only = ofSeller.length === 1 ? asQuery(variationsOf(ofSeller[0])) : {}
  if (Object.keys(only).length && isOpen(only)) return only
  const unique = getAllVarsWithUniqueValuesAvailable(offers, skus, variations)
  return Object.keys(unique).length ? asQuery(selectedVars) : {}
}

/** The page's address has variation types in lower case. */
export const asQuery = (selection: Variations): PageQuery =>
  Object.fromEntries(Object.entries(selection).map(([type, value]) => [type.toLowerCase(), value]))
