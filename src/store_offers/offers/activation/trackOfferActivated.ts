/*
 * Sends one activation to several analytics calls and to marketing. The analytics calls share a
 * payload with prices as text, while marketing gets the offer's own values.
 */
import { NativeBridge } from '../../../core/shell'
import { tracked } from '../../../core/tracking'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { trackFlowsenseEvent } from './trackFlowsenseEvent'

type Place = { screen: string; index?: number }

/** Reports an activated offer to analytics and marketing. */
export const trackOfferActivated = tracked(
  'trackOfferActivated error: ',
  (offer: KelmOfferRecord, { screen, index }: Place, firstTimeActivated: boolean) => {
    const { __order, ...fields } = offer
    // Prices of 10 and 7.5 are sent as '10.00' and '7.50', with a discount of '2.50'. If a price
    // is missing, the difference is no number and becomes '0.00'.
    const payload = {
      ...fields,
      screen,
      priceFrom: amount(offer.priceFrom),
      priceTo: amount(offer.priceTo),
      discountValue: amount(Number(offer.priceFrom) - Number(offer.priceTo)),
    }
    const { Analytics } = NativeBridge
    Analytics.trackAppsFlyerEvent('KELM_CUPON_ACTIVATED', payload)
    Analytics.logEvent('KELM_CUPON_ACTIVATED', payload)
    Analytics.trackADBCouponAction({ OFFER: payload, POSITION: index ? String(index) : '?' })
    trackFlowsenseEvent('kelm_offer_actived_location', { screen, firstTimeActivated, ...offer })
  },
)

/** Two decimals as text, also of what is no number. */
const amount = (value: unknown) => (Number(value) || 0).toFixed(2)
