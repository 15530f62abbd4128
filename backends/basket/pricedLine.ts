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
  /** Who sells it; the group itself where nobody is named. */
  storeId?: string
  /** The physical store that hands it over, or sends it from its shelves. */
  sellerStoreId?: string
  isSentFromStore?: boolean
  /** The store has it ready on a booked day. */
  isBooked?: boolean
  condition?: string
  services: ChosenService[]
  isGift?: boolean
}

const usualMost = 5
/** Of what goes fast, customers may take more. */
const mostOf = ({ department }: Product) =>
  ['mercado', 'bebes', 'pet'].includes(department.id) ? 30 : usualMost

const isOf =
  ({ sku, storeId, condition }: CartLine) =>
  ({ variation, seller, condition: own }: Offer) =>
    variation.sku === sku && (!storeId || seller.id === storeId) && (!condition || condition === own)

/** A line with its product, its offer and what it costs now, in cents. Nothing of it is left where `quantity` is 0. */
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
    /** What can be bought with it, each for the whole line. */
    services,
    total: quantity * cents + chosen.reduce((sum, service) => sum + service.cents, 0),
  }
}
export type PricedLine = ReturnType<typeof pricedLine>

/** A product named and shown as the variation that was bought, new or used. What comes from abroad says that instead. */
const asBought = (product: Product, { colour }: Variation, offer?: Offer): Product => ({
  ...product,
  colour,
  condition: product.condition === 'INTERNATIONAL' ? product.condition : (offer ?? product).condition,
  name: product.name.replace(` - ${product.colour}`, ` - ${colour}`),
})

const isSame = (service: { id: string; optionId: string }) => (other: { id: string; optionId: string }) =>
  other.id === service.id && other.optionId === service.optionId

export const isVirtual = ({ product }: PricedLine) => product?.department.id === 'digitais'
/** Handed over in a store, by the customer's choice. */
export const isForPickUp = ({ sellerStoreId, isSentFromStore }: PricedLine) =>
  Boolean(sellerStoreId && !isSentFromStore)
