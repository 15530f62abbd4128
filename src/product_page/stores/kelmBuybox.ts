import { isPickupStoreSeller, type OfferRecord } from '../../offers'
import { selectMainOffer } from '../store/choice/mainOffer'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageEntities } from '../store/entities/pageState'
import { isEnabled } from '../config/isEnabled'
import type { Store } from '../store/entities/storeRecord'
import { storeEntryOf } from './stores'

type ProductQuestion = { entities: PageEntities; productId: string }

/** Whether the product is sold in the chain's stores only. Before its offers are loaded, that is unknown. */
export const isKelmPickupStoreExclusive = ({ entities, productId }: ProductQuestion) =>
  entities.offers?.[productId]?.length === 0 &&
  Boolean(entities.pickUpStoreOffers?.[productId]?.result?.length)

/** Whether the buy box is that of the store chain. */
export function isKelmStoreBuyboxActive({
  configuration,
  entities,
  productId,
}: ProductQuestion & { configuration: ProductConfiguration }) {
  if (!isEnabled(configuration.feature.kelmStoreBuybox)) return false
  if (isKelmPickupStoreExclusive({ entities, productId })) return true
  const { _embedded } = selectMainOffer(entities, productId)
  return isPickupStoreSeller({ configuration, seller: _embedded?.seller })
}

type BuyQuestion = {
  offer?: Partial<OfferRecord>
  configuration: ProductConfiguration
  sellerStoreId?: string
}
/** Whether the buy button asks for a store first. */
export const canShowPickupStoreModalOnPressBuyButton = ({
  offer,
  configuration,
  sellerStoreId,
}: BuyQuestion) => !sellerStoreId && isPickupStoreSeller({ configuration, seller: offer?._embedded?.seller })

const isOffered = (days?: number | null) => days !== null && days !== undefined

/** What makes a store the one to show, from the best on. */
const preferences: ((store: Store) => boolean)[] = [
  (store) => isOffered(store.deliveryDaysPNLH) && isOffered(store.deliveryDaysSFS),
  (store) => isOffered(store.deliveryDaysPNLH),
  (store) => store.canPickUpInStoreScheduled === true && isOffered(store.deliveryDaysSFS),
  (store) => store.canPickUpInStoreScheduled === true,
]

/** The store that the chain's buy box shows; null until the stores are known. */
export function getKelmBuyboxStore({ entities, skuId }: { entities: PageEntities; skuId: string }) {
  const entry = storeEntryOf(entities, skuId)
  if (!entry || entry.isLoading) return null
  return preferences.map((isPreferred) => entry.result?.find(isPreferred)).find(Boolean)
}
