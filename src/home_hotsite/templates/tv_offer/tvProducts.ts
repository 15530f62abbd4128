/*
 * Turns a request into the products to draw. Live products come ready from their own service;
 * those of a video are found by id, given in the link or looked up by tag, and then converted from
 * listing records. The conversion leaves out a price of zero, which makes the card show the
 * product as unavailable.
 */
import {
  BFFService,
  QuarnelService,
  QuessalService,
  type ProductCellRecord,
  type TvProduct,
} from '../../../core/api'
import { formatProductPriceNumber } from '../../../core/formats'
import type { TvOfferRequest } from './tvOfferRequest'

/** The products that are on air, or those that a video presents. */
export async function loadTvProducts(request: TvOfferRequest): Promise<TvProduct[]> {
  if (request.mode === 'live') {
    const products = await new QuarnelService('hotsite').getTVProducts()
    // Empty entries are dropped here, since the cards read the fields of each product.
    return products.flatMap((product) => product ?? [])
  }
  // Only a missing list leads to the tag; an empty list stays empty.
  const ids = request.productIds ?? (await findByTag(request.tag))
  return (await new BFFService('hotsite').fetchProductCells(ids)).map(toTvProduct)
}

async function findByTag(tag?: string) {
  // A video may have neither ids nor a tag, and then no tag is looked up.
  if (!tag) return []
  const { productIdsArray = [] } = await new QuessalService('hotsite').fetchProductIdsByTag({ tag })
  return productIdsArray
}

/** A listing's product as the programme's cards draw it. */
const toTvProduct = (cell: ProductCellRecord): TvProduct => ({
  id: cell.prodId,
  skuId: cell.productSku,
  sellerId: cell.partnerId,
  name: cell.name,
  image: { medium: cell.image },
  price: formatProductPriceNumber(cell) || undefined,
  installment: cell.installment,
  ratingAverage: cell.rating,
  inStock: cell.stock !== 'false',
})
