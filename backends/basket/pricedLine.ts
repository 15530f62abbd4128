import { onlineOffers, storeOffers, type Offer } from '../catalogue/offers'
import { findProduct, type Product } from '../catalogue/products'
import type { Variation } from '../catalogue/variations'
import { ownSeller, sellers, storeChain } from '../catalogue/sellers'
import { isLeftInStore } from '../stores/stock'
import { servicesFor } from './services'

type ChosenService = { id: string; optionId: string }
export type CartLine = {
  id: string
  sku: string
  quantity: number
  /** The seller's id; without one, that of the product's first offer. */
  storeId?: string
  /** The physical store where it is picked up or sent from. */
  sellerStoreId?: string
  isSentFromStore?: boolean
  /** It is picked up on a scheduled day. */
  isBooked?: boolean
  condition?: string
  services: ChosenService[]
  isGift?: boolean
}

const usualMost = 5
/** The most units that a customer may buy: more of groceries, and of what babies and pets need. */
const mostOf = ({ department }: Product) =>
  ['mercado', 'bebes', 'pet'].includes(department.id) ? 30 : usualMost

const isOf =
  ({ sku, storeId, condition }: CartLine) =>
  ({ variation, seller, condition: own }: Offer) =>
    variation.sku === sku && (!storeId || seller.id === storeId) && (!condition || condition === own)

/** A line with its product, its offer and what it costs now, in cents. `quantity` is 0 if it is sold out. */
export function pricedLine(line: CartLine) {
  const product = findProduct(line.sku)
  const variation = product?.variations.find(({ sku }) => sku === line.sku) ?? product?.variations[0]
  const offer = product && [...onlineOffers(product), ...storeOffers(product)].find(isOf(line))
  const full = offer?.cents ?? product?.cents ?? 0
  const cents = line.isGift ? 0 : full
  const isGone = Boolean(line.sellerStoreId && product && !isLeftInStore(product))
  const stock = isGone ? 0 : (variation?.stock ?? 0)
  const maxQuantity = line.isGift ? 1 : product ? Math.min(stock, mostOf(product)) : usualMost
  const quantity = Math.min(line.quantity, maxQuantity)

  const offered = product && quantity ? servicesFor(product, cents) : []
  const services = offered.map((service) => ({
    ...service,
    cents: quantity * service.cents,
    selected: line.services.some(isSame(service)),
  }))
  const chosen = services.filter(({ selected }) => selected)
  const storeId = line.storeId ?? offer?.seller.id
  return {
    ...line,
    storeId,
    seller: [...sellers, storeChain].find(({ id }) => id === storeId) ?? ownSeller,
    product: product && variation && asBought(product, variation, offer),
    variation,
    condition: line.condition ?? offer?.condition ?? 'NEW',
    quantity,
    maxQuantity,
    cents,
    centsBefore: line.isGift ? full : (offer?.centsBefore ?? cents),
    /** The services on offer for it, with the price for the whole line. */
    services,
    total: quantity * cents + chosen.reduce((sum, service) => sum + service.cents, 0),
  }
}
export type PricedLine = ReturnType<typeof pricedLine>

/** The product with the colour, name and condition that were bought; products from abroad keep their own condition. */
const asBought = (product: Product, { colour }: Variation, offer?: Offer): Product => ({
  ...product,
  colour,
  condition: product.condition === 'INTERNATIONAL' ? product.condition : (offer ?? product).condition,
  name: product.name.replace(` - ${product.colour}`, ` - ${colour}`),
})

const isSame = (service: { id: string; optionId: string }) => (other: { id: string; optionId: string }) =>
  other.id === service.id && other.optionId === service.optionId

export const isVirtual = ({ product }: PricedLine) => product?.department.id === 'digitais'
/** Whether the customer picks it up in a store. */
export const isForPickUp = ({ sellerStoreId, isSentFromStore }: PricedLine) =>
  Boolean(sellerStoreId && !isSentFromStore)
