import { isSellerQarv, type OfferRecord } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'

type Offer = Partial<OfferRecord>
type FreightStamps = readonly string[] | null

/** Whether the subscription's delivery terms apply to the offer. */
export const hasPrime = (stamps?: FreightStamps) =>
  ['RP_PRIME', 'XP_PRIME'].some((stamp) => stamps?.includes(stamp))

/** Whether the group stores and sends the product for its seller. */
export const isFulfillment = (stamps?: FreightStamps) => Boolean(stamps?.includes('FULFILLMENT'))
export const isFulFillmentOffer = (offer?: Offer) => isFulfillment(offer?.stamps?.freight)

/** Whether the offer can be bought in the wallet's short checkout. */
export const isEligibleToIvuCheckout = (offer?: Offer) => hasPrime(offer?.stamps?.freight)

/** Whether the offer shows an event's stamp: the group's own always do, others while the switch is on. */
export const showEventStamp = (configuration: ProductConfiguration, offer?: Offer) =>
  isEnabled(configuration.feature.eventStamp3p) ||
  isSellerQarv({ configuration, seller: offer?._embedded?.seller })
