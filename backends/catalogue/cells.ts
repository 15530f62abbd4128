import { colours } from './colours'
import { money } from './money'
import { isInStores } from './offers'
import { advantageOf, backOf, instalmentOf } from './payments'
import type { Product } from './products'

export const pictureOf = ({ kind, colour }: Pick<Product, 'kind' | 'colour'>, origin: string) =>
  `${origin}/pictures/${kind.picture}/${colours[colour].slice(1)}.svg`

/** A product as listings draw it, with the price that its page opens with. Sold-out products have no payment terms. */
export function productCell(product: Product, origin: string) {
  const { cents, centsBefore, installments, variations, rating } = product
  const inStock = variations.some(({ stock }) => stock > 0)
  return {
    prodId: product.id,
    productSku: variations[0]?.sku,
    partnerId: product.seller.id,
    name: product.name,
    image: pictureOf(product, origin),
    images: [pictureOf(product, origin)],
    price: money(cents),
    priceFrom: centsBefore && money(centsBefore),
    priceHeadline: centsBefore && { type: 'PRICE_FROM', title: money(centsBefore) },
    bestPaymentOption: bestPaymentOption(product),
    discountBadgeText: centsBefore && `${Math.round((1 - cents / centsBefore) * 100)}%`,
    installment:
      inStock && installments > 1
        ? `${installments}x de ${money(instalmentOf(cents, installments))} sem juros`
        : undefined,
    rating,
    numReviews: product.reviews,
    stock: String(inStock),
    isHardCover: product.hardCover,
    prime: { rpPrime: product.subscription, xpPrime: false },
    stamps: { freeshipping: inStock && product.freeShipping },
    conditions: [product.condition],
    isInternationalProduct: product.condition === 'INTERNATIONAL',
    sku: { diff: product.colour },
    pickupStoreIncluded: isInStores(product),
    oneDayDeliveryStamp:
      product.subscription && inStock
        ? { deliveryText: 'receba amanhã', deliveryTime: 'comprando até 12h' }
        : undefined,
  }
}

/**
 * The best payment method, as listings show it. A discount for paying at once by card is left out: it would need a
 * headline, and that place is taken by the price's.
 */
function bestPaymentOption(product: Product) {
  const { by, off, back } = advantageOf(product)
  if (by === 'wallet') return { name: 'BPAY', cashback: { value: backOf(product.cents, back), rate: back } }
  return by === 'slip' ? { name: 'BOLETO', discount: { rate: String(off) } } : undefined
}
