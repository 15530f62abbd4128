import { readDate } from '../../../core/formats'
import { type OfferRecord, selectSkuById, type SkuRecord } from '../../../offers'
import type { PageEntities } from '../entities/pageState'

/** Whether the product can only be picked up in a store. */
export const isExclusiveProduct = (
  offers: PageEntities['offers'],
  pickUpStoreOffers: PageEntities['pickUpStoreOffers'],
  productId: string,
) => !offers?.[productId]?.length && Boolean(pickUpStoreOffers?.[productId]?.result?.length)

export const getLaunchingAt = (
  offer: Partial<OfferRecord> | null | undefined,
  skus?: readonly SkuRecord[],
) => (offer ? selectSkuById(skus, offer._links?.sku?.id).launchingAt : null)

/** Whether a launch date is in the future. */
export const isPreSale = (date?: string | null) => Boolean(date) && readDate(date).valueOf() > Date.now()
