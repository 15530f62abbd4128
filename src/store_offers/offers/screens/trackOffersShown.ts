/*
 * Reports one view of the offers through three analytics calls: the bare event, the number of
 * offers, and the offers themselves.
 */
import { NativeBridge } from '../../../core/shell'
import { tracked } from '../../../core/tracking'
import { osName } from '../../../platform/os'
import type { KelmOffersAnswer } from '../KelmOffersAnswer'

/** Tells how many offers the customer was shown, and which. */
export const trackOffersShown = tracked('KELM_DISCOUNT_VIEW', ({ aggregation }: KelmOffersAnswer) => {
  // The featured offer stands outside the categories, so it isn't counted.
  const offers = aggregation.flatMap(({ products }) => products)
  const { Analytics } = NativeBridge
  Analytics.trackAppsFlyerEvent('KELM_DISCOUNT_VIEW')
  Analytics.logEvent('KELM_DISCOUNT_VIEW', { offers_quantity: offers.length })
  // iOS gets the bare list, other systems an object that holds it under OFFERS.
  Analytics.trackADBKelmOffers(osName === 'ios' ? offers : { OFFERS: offers })
})
