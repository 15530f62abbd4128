import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageLocation } from './visit'

/** The seller with this id, if it has a store of its own within the shop, with its logo. */
export function findSISById({ storeInStore }: ProductConfiguration, sellerId?: string) {
  const seller = storeInStore.sellers.find(({ id }) => id === sellerId)
  return seller && { ...seller, logo: storeInStore.logo.replace('{{seller}}', seller.id) }
}

export const isSISById = (configuration: ProductConfiguration, sellerId?: string) =>
  Boolean(findSISById(configuration, sellerId))

/** Whether the page was opened from a seller's store within the shop. */
export const isSIS = (configuration: ProductConfiguration, location?: PageLocation) =>
  isSISById(configuration, location?.query?.sellerId)
