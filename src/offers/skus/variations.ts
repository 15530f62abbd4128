import type { OfferRecord } from '../prices/offerRecord'
import { selectOffersBySkus } from '../prices/selectOffers'
import type { SkuRecord, Variations } from './formatSkus'
import { selectSkusByVars } from './selectSkus'

/** The values that a product comes in, by variation type. */
export type VariationValues = Readonly<Record<string, readonly string[]>>

export const getVariationsType = (variations: VariationValues) => Object.keys(variations)

export const isAllVariationsFilled = (variations: VariationValues = {}, selection: Variations = {}) =>
  getVariationsType(variations).every((type) => selection[type])

/** Whether the customer has chosen everything and nobody sells it. */
export const isSelectionUnavailable = (
  hasOffer: boolean,
  variations: VariationValues,
  selection: Variations,
) => !hasOffer && isAllVariationsFilled(variations, selection)

/** The variation types of which only one value is on sale, with that value: the customer needn't choose them. */
export function getAllVarsWithUniqueValuesAvailable(
  offers: readonly OfferRecord[] = [],
  skus: readonly SkuRecord[] = [],
  variations: VariationValues = {},
): Variations {
  const isOnSale = (type: string, value: string) =>
    selectOffersBySkus(offers, selectSkusByVars(skus, { [type]: value })).length > 0
  const unique = Object.entries(variations).flatMap(([type, values]) => {
    const available = values.filter((value) => isOnSale(type, value))
    return available.length === 1 ? [[type, available[0]]] : []
  })
  return Object.fromEntries(unique)
}

/** The condition chosen at first: new, else used, else repackaged. */
export const getDefaultCondition = (offers: readonly OfferRecord[] = []) =>
  (['NEW', 'USED', 'REWRAPPED'] as const).find((wanted) =>
    offers.some(({ condition }) => condition === wanted),
  )
