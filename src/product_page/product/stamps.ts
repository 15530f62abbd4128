import { isSellerQarv, type OfferRecord } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'

type Offer = Partial<OfferRecord>
type FreightStamps = readonly string[] | null

/** Whether subscribers get the offer delivered on their terms. */
export const hasPrime = (stamps?: FreightStamps) =>
  ['RP_PRIME', 'XP_PRIME'].some((stamp) => stamps?.includes(stamp))

/** Whether the group stores and sends the product for its seller. */
export const isFulfillment = (stamps?: FreightStamps) => Boolean(stamps?.includes('FULFILLMENT'))
export const isFulFillmentOffer = (offer?: Offer) => isFulfillment(offer?.stamps?.freight)

/** Whether the offer can be bought in the wallet's short checkout. */
export const isEligibleToIvuCheckout = (offer?: Offer) => hasPrime(offer?.stamps?.freight)

/** Whether an event's stamp shows on the offer: always on the group's own, by choice on others. */
export const showEventStamp = (configuration: ProductConfiguration, offer?: Offer) =>
  isEnabled(configuration.feature.eventStamp3p) ||
  isSellerQarv({ configuration, seller: offer?._embedded?.seller })
