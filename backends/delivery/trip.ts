import { findProduct, type Product } from '../catalogue/products'
import { ownSeller, sellers, storeChain, type Seller } from '../catalogue/sellers'
import { daysToLaunch } from '../catalogue/traits'
import { addressAt } from '../country/addressAt'
import { distanceFrom } from '../country/distance'
import { stateOf } from '../country/states'
import { storesNear } from '../stores'
import type { World } from '../world'
import { weightOf, type Weight } from './parcel'

/** A product to be delivered. Without a seller it is the group's own. */
export type Line = { sku: string; quantity?: number; storeId?: string }
export type Order = { lines: Line[]; cep: string; isSubscriber: boolean; world: World }
export type Refusal = 'INVALID_CEP' | 'OUT_OF_STOCK' | 'CANT_DELIVER'

type Parcel = { product: Product; seller: Seller; quantity: number; weight: Weight; distance: number }

/** Business days and cents for each distance class. */
const daysTo = [2, 4, 7, 12]
const centsTo = [990, 1690, 2490, 4590]
const dearerBy: Record<Weight, number> = { light: 1, medium: 1.6, heavy: 5 }
const daysFromAbroad = 32

/** The states of a seller's warehouses. The group has two. */
const statesOf = (seller: Seller) => (seller.id === ownSeller.id ? ['SP', 'PE'] : [seller.state])
const sellerOf = (id?: string) => [...sellers, storeChain].find((seller) => seller.id === id) ?? ownSeller

const feeOf = ({ weight, distance, quantity }: Parcel) =>
  Math.round((centsTo[distance] ?? 0) * dearerBy[weight] * (1 + (quantity - 1) * 0.4))

const feesOf = (parcels: Parcel[]) => parcels.reduce((sum, parcel) => sum + feeOf(parcel), 0)

/** What the ways of delivery need to know of an order, or why it can't be delivered. */
export function planTrip({ lines, cep, isSubscriber, world }: Order) {
  const state = stateOf(cep)
  const address = addressAt(cep)
  if (!state || !address) return refuse('INVALID_CEP')
  const parcels = lines.flatMap(({ sku, quantity = 1, storeId }): Parcel[] => {
    const product = findProduct(sku)
    const isLeft = product?.variations.some((one) => one.sku === sku && one.stock > 0)
    if (!product || !isLeft) return []
    const seller = sellerOf(storeId)
    const distance = distanceFrom(statesOf(seller), state)
    return [{ product, seller, quantity, weight: weightOf(product), distance }]
  })
  if (!lines.length || parcels.length < lines.length) return refuse('OUT_OF_STOCK')
  const isTooFar = ({ seller, weight, distance }: Parcel) =>
    seller.id !== ownSeller.id && weight === 'heavy' && distance === 3
  if (parcels.some(isTooFar)) return refuse('CANT_DELIVER')

  const distance = Math.max(...parcels.map((parcel) => parcel.distance))
  const every = (holds: (product: Product) => boolean) => parcels.every(({ product }) => holds(product))
  const isImported = !every(({ condition }) => condition !== 'INTERNATIONAL')
  const launch = Math.max(...parcels.map(({ product }) => daysToLaunch(product) ?? 0))
  return {
    now: world.time(),
    launch: launch ? world.time(launch * 24) : undefined,
    distance,
    days: isImported ? daysFromAbroad : (daysTo[distance] ?? 0),
    cents: feesOf(parcels),
    /** What the usual way costs, which is free for many products. */
    usualCents: feesOf(parcels.filter(({ product }) => !product.freeShipping)),
    isHeavy: parcels.some(({ weight }) => weight === 'heavy'),
    isImported,
    isForSubscriber: isSubscriber && every(({ subscription }) => subscription),
    isNearStores: storesNear(String(address.latitude), String(address.longitude)).length > 0,
    isForTyres: every(({ kind }) => kind.id === 'pneus'),
    /** The nearest warehouse is out of stock, so another one sends it. */
    isCrossing: distance === 2 && !every(({ id }) => Number(id) % 7 !== 3),
  }
}
export type Trip = Exclude<ReturnType<typeof planTrip>, { refusal: Refusal }>

const refuse = (refusal: Refusal) => ({ refusal })
