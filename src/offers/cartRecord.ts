import type { CartProduct } from '../core/shell'
import type { OfferRecord } from './prices/offerRecord'

/** How the buy box ranked the offer; the shell's cart knows the token by both names. */
type BuyboxToken = { readonly buyboxToken?: string } | { readonly bbToken?: string }

/** What the shell's cart takes of an offer that a customer buys on its product's page. */
export const cartRecord = (
  productId: string,
  offer: Partial<OfferRecord>,
  token: BuyboxToken,
  more?: CartProduct,
): CartProduct => ({
  productId,
  sku: offer._links?.sku?.id,
  seller: offer._embedded?.seller?.id,
  salesPrice: offer.salesPrice,
  condition: offer.condition,
  cartLineProps: { ...token, pricingId: offer.pricingId },
  origin: 'PDP',
  ...more,
})

/** A SKU that goes into the cart as it is: no services are offered, and the customer stays where they are. */
export const quickCartRecord = (productId: string, sku: string, seller: string): CartProduct => ({
  productId,
  sku,
  seller,
  skipServiceSelling: true,
  openCartScreenAfterAdd: false,
})
