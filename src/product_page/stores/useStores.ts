import { mountStoreId, type StoreType } from './stores'
import { useEntity } from '../store/productHooks'

/** The stores near the customer that hold a SKU. */
export const useStores = (skuId = '', type: StoreType = 'store') =>
  useEntity('store', mountStoreId(skuId, type))
