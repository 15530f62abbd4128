/*
 * Condenses a product, its offers and its reviews into the sections of a small card. Plans come
 * from the cheapest offer alone and travel in their own sections. A missing part becomes a 404
 * inside its section, while the rest of the card still arrives.
 */
import { onlineOffers } from '../catalogue/offers'
import type { Product } from '../catalogue/products'
import { listReviews } from '../reviews/listReviews'
import type { World } from '../world'
import { offerRecord } from './offerRecord'
import { productRecord } from './productRecord'

/** A product for a small card. Each section has a result, or a status that says there is none. */
export function productCard(product: Product, { world, origin }: { world: World; origin: string }) {
  const { id, name, images } = productRecord(product, world, origin)
  const offers = onlineOffers(product).map((offer) => offerRecord(product, offer))
  // Sorting a copy keeps the offers in their order. With no offers cheapest is undefined, which
  // turns the offer and both plan sections into 404.
  const [cheapest] = offers.toSorted((one, other) => one.salesPrice - other.salesPrice)
  const plans = (option: 'CARTAO_VISA' | 'CARTAO_OVRA_MASTERCARD') =>
    sectionOf(cheapest?.paymentOptions[option]?.installments)
  const { Includes } = listReviews({ filter: `ProductId:${id}`, limit: '0' }, world, origin)
  return {
    product: { result: { id, name, productURL: `https://www.ovrana.example/produto/${id}`, images } },
    offer: sectionOf(cheapest && { _result: { total: offers.length }, offers: offers.map(withoutPlans) }),
    installment: plans('CARTAO_VISA'),
    brandInstallment: plans('CARTAO_OVRA_MASTERCARD'),
    reviews: sectionOf(product.reviews ? { Includes } : undefined),
    stamp: sectionOf(product.subscription ? [{ type: 'RP_PRIME' }] : []),
  }
}

/**
 * An empty array is truthy, so a product without subscription gets an empty stamp result and not a
 * 404.
 */
const sectionOf = <Result>(result?: Result) => (result ? { result } : { statusCode: 404 })

/** The card has separate sections for the plans. */
const withoutPlans = (offer: ReturnType<typeof offerRecord>) => ({ ...offer, paymentOptions: undefined })
