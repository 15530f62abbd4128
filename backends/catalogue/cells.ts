import { colours } from './colours'
import { money } from './money'
import type { Product } from './products'

export const pictureOf = ({ kind, colour }: Pick<Product, 'kind' | 'colour'>, origin: string) =>
  `${origin}/pictures/${kind.picture}/${colours[colour].slice(1)}.svg`

/** A product as listings draw it; of one that is sold out they tell no terms. */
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
    priceHeadline: centsBefore
      ? { type: 'PRICE_FROM', title: money(centsBefore) }
      : paysByCard(product)
        ? { type: 'PAYMENT', title: 'à vista no cartão:' }
        : undefined,
    bestPaymentOption: bestPaymentOption(product),
    discountBadgeText: centsBefore && `${Math.round((1 - cents / centsBefore) * 100)}%`,
    installment:
      inStock && installments > 1
        ? `${installments}x de ${money(Math.ceil(cents / installments))} sem juros`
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
    pickupStoreIncluded: inStock && product.seller.state === 'SP',
    oneDayDeliveryStamp:
      product.subscription && inStock
        ? { deliveryText: 'receba amanhã', deliveryTime: 'comprando até 12h' }
        : undefined,
  }
}

const paysByCard = ({ id, centsBefore }: Product) => !centsBefore && Number(id) % 2 === 1

function bestPaymentOption(product: Product) {
  if (paysByCard(product)) return { name: 'CARTAO_VISA', discount: { rate: '5' } }
  if (Number(product.id) % 3)
    return { name: 'BOLETO', discount: { rate: Number(product.id) % 3 === 1 ? '10' : '0' } }
  return { name: 'BPAY', cashback: { value: Math.round(product.cents * 0.02) / 100, rate: 2 } }
}
