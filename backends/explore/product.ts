/*
 * Assembles the record of one product for the feed. It starts from the product's cell in lists and
 * adds pictures, variations, sellers, categories and the description as a whole HTML page. Fields
 * written after the cell replace any of the same name in it.
 */
import { categoriesOf } from '../catalogue/categories'
import { productCell } from '../catalogue/cells'
import { onlineOffers } from '../catalogue/offers'
import type { Product } from '../catalogue/products'
import { descriptionPage } from '../descriptions/descriptionPage'
import { picturesOf } from '../product_page/pictures'
import { skuRecord } from '../product_page/skuRecord'
import type { World } from '../world'

/** A product as the feed opens it: its cell, with variations and details. */
export function exploreProduct(product: Product, world: World, origin: string) {
  // Keyed by seller id, so a seller with several offers is listed once.
  const partners = new Map(onlineOffers(product).map(({ seller }) => [seller.id, seller.name]))
  // A product without a rating counts as 0. Ratings become percentages by a factor of 20, so 4.3
  // gives 86.
  const { rating = 0, reviews, variations, colour } = product
  return {
    ...productCell(product, origin),
    images: picturesOf(product, colour, origin).map(({ large }) => large),
    skus: variations.map((variation) => {
      // The stock leaves as the text 'true' or 'false', not as a number of pieces.
      const { id, name, images } = skuRecord(product, variation, world, origin)
      return { value: id, name, image: images[0]?.small, stock: String(variation.stock > 0) }
    }),
    marketplace: { partners: [...partners].map(([id, name]) => ({ id, name })) },
    breadcrumbs: categoriesOf(product),
    description: descriptionPage(product),
    numReviews: String(reviews),
    ratingPercent: Math.round(rating * 20),
  }
}
