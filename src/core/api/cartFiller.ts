import { withQuery } from '../../platform/address'
import { hostOf } from '../brand'

export type FillerProduct = { productSku?: string | number; partnerId?: string | number }

/** The address that puts several products into a cart at once; without a cart's id, into a new one. */
export function cartFillerAddress(cartId?: string | null, products: FillerProduct[] = [], filler?: string) {
  const data = {
    cart: cartId ? { id: cartId } : {},
    products: products.map(({ productSku = '', partnerId = '' }) => ({
      sku: String(productSku),
      storeId: String(partnerId),
      additionalInfo: {},
      services: [],
    })),
    redirect: false,
  }
  return withQuery(filler || `${hostOf('groupCartFiller')}/filler-v2`, { data })
}
