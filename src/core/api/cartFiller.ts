import { withQuery } from '../../platform/address'

export type FillerProduct = { productSku?: string | number; partnerId?: string | number }

const defaultFiller = 'https://sacola.ovrana.example/filler-v2'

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
  return withQuery(filler || defaultFiller, { data })
}
