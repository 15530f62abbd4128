import { formatProductPriceNumber } from '../../core/formats'
import type { ExploreProduct, SkuRecord } from '../store/records'

/** The id of the product's seller; an empty text where there is none. */
export const getFeaturedPartnerId = (product: ExploreProduct | undefined) =>
  product?.partnerId || product?.marketplace?.partners?.[0]?.id || ''

/** The variation to buy: the product's own, else the first in stock, else the first. */
export const getFirstSKUWithStock = ({ productSku, skus }: ExploreProduct): SkuRecord | string | undefined =>
  productSku || (skus?.find(({ stock }) => !stock || stock === 'true') ?? skus?.[0])

export function chosenSkuId(product: ExploreProduct) {
  const sku = getFirstSKUWithStock(product)
  return (typeof sku === 'object' ? sku.value : sku) ?? ''
}

/** The pictures of a variation; all of the product's where no address contains the SKU. */
export function imagesBySKU(product: ExploreProduct | undefined, sku: SkuRecord | undefined) {
  if (!product?.images || !sku) return []
  const own = product.images.filter((image) => image.includes(sku.value))
  return own.length ? own : product.images
}

/** Which service found a product: the recommendation vendor or the search. */
export const originOf = ({ request_id }: ExploreProduct) => (request_id ? 'IAN' : 'QUESSAL')
export const favoriteType = 'explorerbf17'

/** The body of the request that saves a product. */
export function getSavedProductParams(product: ExploreProduct) {
  const sku = getFirstSKUWithStock(product)
  const stock = product.skus && typeof sku === 'object' ? sku.stock : product.stock
  return {
    sku: chosenSkuId(product),
    properties: {
      productId: product.prodId,
      name: product.name,
      image: product.image,
      stock: stock === 'true',
      price: formatProductPriceNumber(product),
      origin: originOf(product),
      favoriteType,
    },
  }
}
