/*
 * Reduces a catalogue product to the flat card that shelves show. Prices and instalments come from
 * the product itself, while the SKU, seller and condition needed for buying come from its first
 * online offer.
 */
import { pictureOf } from '../catalogue/cells'
import { money } from '../catalogue/money'
import { onlineOffers } from '../catalogue/offers'
import { instalmentOf } from '../catalogue/payments'
import type { Product } from '../catalogue/products'
import { attributesOf } from './sheet/attributes'

/** A product for the shelves and published cards of a product's page, with the data for buying both together. */
export function recommendedProduct(product: Product, origin: string) {
  // stampDiscount is a whole percentage: 7500 cents after 10000 give 25. Without an earlier price
  // no discount is calculated.
  const { id, name, cents, centsBefore, installments, rating, reviews } = product
  // With no online offer this is undefined: the card then has no SKU or seller and inStock is
  // false, but it still shows a price.
  const [offer] = onlineOffers(product)
  const picture = pictureOf(product, origin)
  const [details] = attributesOf(product)
  return {
    id,
    name,
    skuId: offer?.variation.sku,
    sellerId: offer?.seller.id,
    condition: offer?.condition,
    price: cents / 100,
    image: { small: picture, medium: picture, large: picture },
    offerPrice: money(cents).slice(3),
    currency: true,
    installment:
      installments > 1
        ? `${installments}x de ${money(instalmentOf(cents, installments))} sem juros`
        : undefined,
    inStock: Boolean(offer),
    prime: product.subscription,
    stampDiscount: centsBefore && Math.round((1 - cents / centsBefore) * 100),
    ratingAverage: rating,
    ratingQuantity: reviews,
    attributes: details?.properties.slice(0, 1),
    url: `/produto/${id}`,
  }
}
