import { findProduct, type Product } from '../catalogue/products'
import { ownSeller, sellers, storeChain, type Seller } from '../catalogue/sellers'
import { daysToLaunch } from '../catalogue/traits'
import { distanceFrom } from '../country/distance'
import { stateOf } from '../country/states'
import { addressAt } from '../country/addressAt'
import { storesNear } from '../stores'
import type { World } from '../world'
import { arrival, arrivalInHours, isOnWeekend, type DeliveryTime } from './arrival'
import { weightOf, type Weight } from './parcel'

/** A product that somebody wants delivered. Without a seller it is the group's own. */
export type Line = { sku: string; quantity?: number; storeId?: string }
type Order = { lines: Line[]; cep: string; isSubscriber: boolean; world: World }
export type Refusal = 'INVALID_CEP' | 'OUT_OF_STOCK' | 'CANT_DELIVER'

/** Business days and cents for each distance. */
const daysTo = [2, 4, 7, 12]
const centsTo = [990, 1690, 2490, 4590]
const dearerBy: Record<Weight, number> = { light: 1, medium: 1.6, heavy: 5 }

/** Where a seller's goods lie. The group has a second warehouse. */
const statesOf = (seller: Seller) => (seller.id === ownSeller.id ? ['SP', 'PE'] : [seller.state])
const sellerOf = (id?: string) => [...sellers, storeChain].find((seller) => seller.id === id) ?? ownSeller

type Parcel = { product: Product; seller: Seller; quantity: number; weight: Weight; distance: number }

/** Every way to bring an order to a postal code, the usual one first, or why there is none. */
export function quote({ lines, cep, isSubscriber, world }: Order) {
  const state = stateOf(cep)
  const address = addressAt(cep)
  if (!state || !address) return { refusal: 'INVALID_CEP' as const }
  const parcels = lines.flatMap(({ sku, quantity = 1, storeId }): Parcel[] => {
    const product = findProduct(sku)
    const isLeft = product?.variations.some((one) => one.sku === sku && one.stock > 0)
    if (!product || !isLeft) return []
    const seller = sellerOf(storeId)
    const distance = distanceFrom(statesOf(seller), state)
    return [{ product, seller, quantity, weight: weightOf(product), distance }]
  })
  if (!lines.length || parcels.length < lines.length) return { refusal: 'OUT_OF_STOCK' as const }
  const isTooFar = ({ seller, weight, distance }: Parcel) =>
    seller.id !== ownSeller.id && weight === 'heavy' && distance === 3
  if (parcels.some(isTooFar)) return { refusal: 'CANT_DELIVER' as const }

  const now = world.time()
  const slowest = Math.max(...parcels.map(({ distance }) => distance))
  const isHeavy = parcels.some(({ weight }) => weight === 'heavy')
  const launches = parcels.flatMap(({ product }) => daysToLaunch(product) ?? [])
  const launch = launches.length ? world.time(Math.max(...launches) * 24) : undefined
  const isImported = parcels.some(({ product }) => product.condition === 'INTERNATIONAL')
  const days = isImported ? 32 : (daysTo[slowest] ?? 12)
  const full = parcels.reduce((sum, parcel) => sum + feeOf(parcel), 0)
  const isFree = parcels.every(({ product }) => product.freeShipping)
  const crossDelivery = slowest === 2 && parcels.some(({ product }) => Number(product.id) % 7 === 3)
  const isForSubscribers = isSubscriber && parcels.every(({ product }) => product.subscription)
  const isNearStores = storesNear(String(address.latitude), String(address.longitude)).length > 0
  const isInStores = isNearStores && !isHeavy && !isImported && !launch

  const options = [
    option('CONVENTIONAL', isFree ? 0 : full, arrival(now, crossDelivery ? days + 4 : days, launch), {
      priceWithoutPromotion: isFree ? full / 100 : undefined,
      crossDelivery: crossDelivery || undefined,
    }),
    ...when(slowest < 3 && !isHeavy && !isImported, () =>
      option('FAST', Math.round(full * 1.8), arrival(now, Math.ceil(days / 2), launch)),
    ),
    ...when(isHeavy && slowest < 2, () => option('SCHEDULED', full + 2000, arrival(now, days + 1, launch))),
    ...when(isForSubscribers, () => option('CONVENTIONALPRIME', 0, arrival(now, days, launch))),
    ...when(isForSubscribers && slowest < 2 && !isHeavy, () =>
      option('FASTPRIME', 0, arrival(now, 1, launch)),
    ),
    ...when(isInStores, () => option('KELM', 0, arrival(now, 2))),
    ...when(isInStores && slowest === 0, () =>
      option('EXPRESS', 1990, arrivalInHours(now, 3), { warehouses: ['501'] }),
    ),
    ...when(parcels.some(({ product }) => product.kind.id === 'pneus') && isNearStores, () =>
      option('AUTOSTORE', 0, arrival(now, 3)),
    ),
  ]
  const warnings = [
    ...when(isInStores && slowest === 0 && isOnWeekend(now), () => ({ code: 'WEEKEND' })),
    ...when(slowest === 3 && parcels.every(({ weight }) => weight === 'medium'), () => ({
      code: 'DELIVER_AT_CORREIOS',
    })),
  ]
  return { options: options.map((one, place) => ({ ...one, default: place === 0 })), warnings }
}

const when = <Item>(holds: boolean, make: () => Item) => (holds ? [make()] : [])

const feeOf = ({ weight, distance, quantity }: Parcel) =>
  Math.round((centsTo[distance] ?? 0) * dearerBy[weight] * (1 + (quantity - 1) * 0.4))

type Extras = { priceWithoutPromotion?: number; crossDelivery?: boolean; warehouses?: string[] }
const option = (id: string, cents: number, eta: DeliveryTime, more: Extras = {}) => ({
  id,
  price: cents / 100,
  eta,
  ...more,
})
