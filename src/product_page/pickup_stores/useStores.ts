import { useEntity } from '../store/productHooks'
import { mountStoreId, type StoreType } from './stores'

/** The stores near the customer that hold a SKU. */
export const useStores = (skuId = '', type: StoreType = 'store') =>
  useEntity('store', mountStoreId(skuId, type))
