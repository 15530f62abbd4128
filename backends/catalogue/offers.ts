import { type Product } from './products'
import { random } from './random'
import { sellersIn, storeChain, type Seller } from './sellers'
import { daysToLaunch, isInStoresOnly, isUsedInColours } from './traits'
import type { Variation } from './variations'

type Condition = 'NEW' | 'USED' | 'REWRAPPED'
/** A seller's offer for one variation of a product. */
export type Offer = {
  id: string
  variation: Variation
  seller: Seller
  condition: Condition
  cents: number
  centsBefore?: number
}

const isOnSale = ({ stock }: Variation) => stock > 0

/** Whether the chain's stores have the product. They don't before its launch. */
export const isInStores = (product: Product) => {
  const { variations, seller, department } = product
  const isGoods = department.id !== 'digitais' && !daysToLaunch(product)
  return isGoods && variations.some(isOnSale) && seller.state === 'SP'
}

/** The online offers: the one on the product's card first, then the same seller's others, then other sellers'. */
export function onlineOffers(product: Product): Offer[] {
  if (isInStoresOnly(product)) return []
  const own = ownOffers(product, product.seller)
  if (daysToLaunch(product)) return own
  const others = own.flatMap((offer) => competingOffers(product, offer))
  return [...own, ...others.toSorted(byPrice), ...secondHand(product, own)]
}

/** The chain's offers in its stores, at the same prices. */
export const storeOffers = (product: Product) =>
  isInStores(product) ? ownOffers(product, storeChain).map(asNew) : []

export const findOffer = (product: Product, id: string) =>
  [...onlineOffers(product), ...storeOffers(product)].find((offer) => offer.id === id)

/** The product with the price of one of its variations. */
export function pricedAs(product: Product, sku: string): Product {
  const offers = [...onlineOffers(product), ...storeOffers(product)]
  const offer = offers.find(({ variation }) => variation.sku === sku)
  const { cents, centsBefore } = offer ?? product
  return { ...product, cents, centsBefore }
}

const byPrice = (one: Offer, other: Offer) => one.cents - other.cents
const asNew = (offer: Offer): Offer => ({ ...offer, condition: 'NEW' })

/** The first variation in stock has the price of the product's card; some others cost more. */
function ownOffers(product: Product, seller: Seller) {
  const { cents, centsBefore, condition } = product
  return product.variations.filter(isOnSale).map((variation, place): Offer => {
    const chance = random(Number(variation.sku))
    const isDearer = place > 0 && chance.chance(0.35)
    const price = isDearer ? dearer(cents, chance.between(2, 12)) : cents
    return {
      id: offerId(variation, seller, condition),
      variation,
      seller,
      condition: condition === 'INTERNATIONAL' ? 'NEW' : condition,
      cents: price,
      centsBefore: centsBefore && centsBefore > price ? centsBefore : undefined,
    }
  })
}

/** Other sellers of the same variation, at higher prices. */
function competingOffers(product: Product, offer: Offer): Offer[] {
  const chance = random(Number(offer.variation.sku) + 1_000_003)
  const count = chance.pick([0, 0, 0, 1, 1, 2, 3])
  const others = sellersIn(product.department.id).filter(({ id }) => id !== offer.seller.id)
  return others.slice(0, count).map((seller) => ({
    ...offer,
    id: offerId(offer.variation, seller, offer.condition),
    seller,
    cents: dearer(offer.cents, chance.between(2, 15)),
    centsBefore: undefined,
  }))
}

/** Departments with used products. */
const lasting = new Set([
  'celulares',
  'tv-e-video',
  'informatica',
  'eletroportateis',
  'livros',
  'brinquedos',
  'esporte',
])

/**
 * Cheaper used and rewrapped pieces of products that are also sold new. Products with a choice of variations have none,
 * because their page opens with the lowest price of all, which would then differ from the card's.
 */
function secondHand(product: Product, [offer]: Offer[]): Offer[] {
  const { id, department, condition, variations } = product
  const chance = random(Number(id) + 2_000_003)
  if (variations.length > 1 && !isUsedInColours(product)) return []
  if (!offer || condition !== 'NEW' || !lasting.has(department.id) || !chance.chance(0.3)) return []
  const sellers = sellersIn(department.id).filter((seller) => seller.id !== offer.seller.id)
  const piece = (seller: Seller, kind: Condition, percent: number): Offer => ({
    ...offer,
    id: offerId(offer.variation, seller, kind),
    seller,
    condition: kind,
    cents: tidy((offer.cents * percent) / 100),
    centsBefore: undefined,
  })
  const used = sellers
    .slice(0, chance.between(1, 2))
    .map((seller) => piece(seller, 'USED', chance.between(58, 80)))
  const rewrapped = sellers.slice(0, chance.between(0, 1)).map((seller) => piece(seller, 'REWRAPPED', 90))
  return [...rewrapped, ...used]
}

const offerId = ({ sku }: Variation, seller: Seller, condition: Product['condition']) =>
  `${sku}-${seller.id.slice(0, 4)}-${condition[0]}`

/** Rounds an amount of cents to a typical price: R$ 1.299,90. */
const tidy = (cents: number) => Math.ceil(cents / 100) * 100 - 10
const dearer = (cents: number, percent: number) => Math.max(cents, tidy(cents * (1 + percent / 100)))
