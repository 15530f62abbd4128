import { isPickupStoreSeller, type OfferRecord } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageEntities } from '../store/entities/pageState'
import type { Store } from '../store/entities/storeRecord'
import { storeEntryOf } from './stores'

type BuyQuestion = {
  offer?: Partial<OfferRecord>
  configuration: ProductConfiguration
  sellerStoreId?: string
}
/** Whether the buy button opens the choice of a store first. */
export const canShowPickupStoreModalOnPressBuyButton = ({
  offer,
  configuration,
  sellerStoreId,
}: BuyQuestion) => !sellerStoreId && isPickupStoreSeller({ configuration, seller: offer?._embedded?.seller })

const isOffered = (days?: number | null) => days !== null && days !== undefined

/** The criteria for the store to show, in order of preference. */
const preferences: ((store: Store) => boolean)[] = [
  (store) => isOffered(store.deliveryDaysPNLH) && isOffered(store.deliveryDaysSFS),
  (store) => isOffered(store.deliveryDaysPNLH),
  (store) => store.canPickUpInStoreScheduled === true && isOffered(store.deliveryDaysSFS),
  (store) => store.canPickUpInStoreScheduled === true,
]

/** The store in the chain's buy box; null while the stores are loading. */
export function getKelmBuyboxStore({ entities, skuId }: { entities: PageEntities; skuId: string }) {
  const entry = storeEntryOf(entities, skuId)
  if (!entry || entry.isLoading) return null
  return preferences.map((isPreferred) => entry.result?.find(isPreferred)).find(Boolean)
}
