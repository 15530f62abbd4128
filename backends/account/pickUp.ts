import { pickUps } from '../basket/deliveryOf'
import type { PricedLine } from '../basket/pricedLine'
import type { Totals } from '../basket/totals'
import { addressAt } from '../country/addressAt'
import type { Address } from '../people'
import { storeAddress } from './orders'
import { findNeighbour } from '../stores/neighbours'
import { chainStores, nearest, serviceCentres } from '../stores/places'

/** Where the customer goes for an order: to the store or workshop that was chosen, else to the nearest one. */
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
