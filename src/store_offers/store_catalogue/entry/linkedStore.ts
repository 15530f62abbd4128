import type { ScreenProperties } from '../../../core/config'

export type DeepLink = ScreenProperties['deepLink'] & { pathSegments?: string[] }

/** The store that a link names, by its query or by its path. Some shells add an empty query to every link. */
export function linkedStore({ queryParams, pathSegments }: DeepLink = {}) {
  const hasQuery = queryParams && Object.keys(queryParams).length > 0
  const [sellerId, sellerStoreId] = hasQuery
    ? [queryParams.sellerId, queryParams.storeId]
    : (pathSegments ?? [])
  return sellerId && sellerStoreId ? { sellerId, sellerStoreId } : undefined
}
