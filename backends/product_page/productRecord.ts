/*
 * Turns one catalogue product into the object that the page's answers carry. Pictures, technical
 * sheet, dimensions and variations come from their own builders, while tags and the kind of seller
 * are worked out here from the rating, the department and the online offers. The world is only
 * handed on to the variations' records.
 */
import { categoriesOf } from '../catalogue/categories'
import { onlineOffers } from '../catalogue/offers'
import type { Product } from '../catalogue/products'
import { ownSeller } from '../catalogue/sellers'
import { firstChapterOf, isForSubscribersOnly } from '../catalogue/traits'
import { brandLogos } from '../pictures/drawLogo'
import type { World } from '../world'
import { picturesOf } from './pictures'
import { attributesOf } from './sheet/attributes'
import { compatibleVehicles } from './sheet/compatibleVehicles'
import { dimensionsOf } from './sheet/dimensions'
import { nameWithoutColour, skuRecord } from './skuRecord'

/** A product in its page's format. */
export function productRecord(product: Product, world: World, origin: string) {
  const { id, rating, reviews, variations, colour, kind, department } = product
  // The record uses the first entry as the product's category and the whole list as its
  // breadcrumb, so both depend on this order. reverse() works in place and therefore needs an
  // array that nothing else keeps.
  const categories = categoriesOf(product).reverse()
  // Helmets belong to the department but fit no vehicle. For them, as for other departments,
  // vertical and bramlin are undefined, and JSON leaves both fields out.
  const isForVehicles = department.id === 'automotivo' && kind.id !== 'capacetes'
  return {
    id,
    name: nameWithoutColour(product),
    rating: { average: rating ?? 0, reviews },
    images: picturesOf(product, colour, origin),
    attributes: attributesOf(product),
    skus: variations.map((variation) => skuRecord(product, variation, world, origin)),
    category: { ...categories[0], breadcrumb: categories },
    tags: tagsOf(product),
    saleClassification: 'REGULAR',
    sellerTypeClassification: sellerTypeOf(product),
    supplier: { name: product.maker },
    firstChapter: firstChapterOf(product),
    dimensions: dimensionsOf(product),
    vertical: isForVehicles ? { minigarage: 'eligible' } : undefined,
    bramlin: isForVehicles ? compatibleVehicles(product) : undefined,
  }
}

/** Recommended products have a tag for each brand. */
const recommended = Object.values(brandLogos).map((shop = '') => `sl-${shop.toLowerCase()}indica`)

/**
 * A product without a rating counts as 0 and gets no recommendation tags; a rating of exactly 4.9
 * is enough for all of them.
 */
const tagsOf = (product: Product) => [
  ...(isForSubscribersOnly(product) ? ['prime-exclusivo'] : []),
  ...(product.department.id === 'brinquedos' ? ['brinde-slime'] : []),
  ...((product.rating ?? 0) >= 4.9 ? recommended : []),
]

/** Whether a product is sold by the group, by others, or by both. */
function sellerTypeOf(product: Product) {
  const own = onlineOffers(product).map(({ seller }) => seller.id === ownSeller.id)
  // every() is true for an empty list, so a product without online offers gets this value too.
  // After this line at least one offer comes from another seller, and some() only has to tell a
  // mixture from none of our own.
  if (own.every(Boolean)) return 'QARV'
  return own.some(Boolean) ? 'MIXED' : 'MARKETPLACE'
}
