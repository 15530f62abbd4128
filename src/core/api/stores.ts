/*
 * Looks up pick-up stores around a position or by a seller's store id. The service fills in the
 * defaults and unwraps the reply's data, while the client builds the query. A failed request is
 * logged under the method's name and gives null, so callers need no catch of their own.
 */
import { orElse } from '../failures'
import { backEnd } from './http/backEnd'

type Area = {
  latitude: string | number
  longitude: string | number
  contract?: string
  page?: number
  limit?: number
  /** In metres. */
  radius?: number
}

/** The back end that lists stores for pick-up. */
export class StoreApiClient {
  private readonly stores

  constructor(path: string) {
    this.stores = backEnd(`${path}/storeApiClient`)
  }

  getStoresByLatLong({ latitude, longitude, contract, page, limit, radius }: Area) {
    // Names the fields one by one, so other properties on the passed object don't reach the query.
    const query = { latitude, longitude, contract, page, limit, radius }
    return this.stores.context().get('store/category-navigation', query)
  }

  getStoresBySellerStoreId(sellerStoreId: string) {
    return this.stores.context().get('store', { type: 'PICK_UP_IN_STORE', sellerStoreId })
  }
}

/** Stores where an order can be picked up. */
export class StoreService {
  private readonly client: StoreApiClient

  constructor(screen: string) {
    this.client = new StoreApiClient(`${screen}/storeService`)
  }

  /**
   * Defaults apply to undefined values only: a call with just a position asks for the first page
   * of 30 stores within 30 km.
   */
  getStoresByLatLong({ page = 1, limit = 30, radius = 30000, ...area }: Area) {
    return orElse('getStoresByLatLong error - ', null, async () => {
      const { data } = await this.client.getStoresByLatLong({ ...area, page, limit, radius })
      return data
    })
  }

  getStoresBySellerStoreId(sellerStoreId: string) {
    return orElse('getStoresBySellerStoreId error - ', null, async () => {
      const { data } = await this.client.getStoresBySellerStoreId(sellerStoreId)
      return data
    })
  }
}
