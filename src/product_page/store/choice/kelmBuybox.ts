import { isPickupStoreSeller } from '../../../offers'
import type { ProductConfiguration } from '../../config/productConfiguration'
import { isEnabled } from '../../config/isEnabled'
import type { PageEntities } from '../entities/pageState'
import { selectMainOffer } from './mainOffer'

type ProductQuestion = { entities: PageEntities; productId: string }

/** Whether the product is sold in the chain's stores only; false until its offers are loaded. */
export const isKelmPickupStoreExclusive = ({ entities, productId }: ProductQuestion) =>
  entities.offers?.[productId]?.length === 0 &&
  Boolean(entities.pickUpStoreOffers?.[productId]?.result?.length)

/** Whether the page shows the store chain's buy box. */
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
