import { pickUps } from '../basket/deliveryOf'
import type { PricedLine } from '../basket/pricedLine'
import type { Totals } from '../basket/totals'
import { addressAt } from '../country/addressAt'
import type { Address } from '../people'
import { storeAddress } from './orders'
import { findNeighbour } from '../stores/neighbours'
import { chainStores, nearest, serviceCentres } from '../stores/places'

/** Where an order is picked up: the chosen store or workshop, else the nearest store; undefined for home delivery. */
export function pickUpPlace({ option }: Totals, [line]: PricedLine[], home?: Address): Address | undefined {
  if (!option || !pickUps.has(option.id)) return undefined
  const chosen = line?.sellerStoreId
  const near = addressAt(home?.cep ?? '')
  const place =
    findNeighbour(chosen) ??
    serviceCentres.find(({ id }) => id === chosen) ??
    (near && nearest(chainStores, near)[0]?.place)
  return place && storeAddress(place)
}
