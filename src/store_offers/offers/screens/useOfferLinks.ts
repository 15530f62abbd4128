/*
 * Makes handlers that log an event and then open a deep link in the scheme of the current brand.
 */
import { BrandManager } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { NativeBridge } from '../../../core/shell'

/** The ways that lead on from an offer. */
export function useOfferLinks() {
  const open = useOpener()
  // Returns a function, so nothing is logged or opened before the press. MORE_OFFERS becomes the
  // event KELM_OFFER_PRODUCT_MORE_OFFERS.
  const opening = (event: string, place: string) => () => {
    NativeBridge.Analytics.logEvent(`KELM_OFFER_PRODUCT_${event}`, {})
    open({ deeplink: `${BrandManager.brand}://${place}` })
  }
  return {
    handleNearestStore: opening('NEAREST_STORE', 'stores-map'),
    handleMoreOffers: opening('MORE_OFFERS', 'kelm'),
    handleSeeRules: opening('RULES', 'navigation/hotsite/regras-cupom-kelm'),
  }
}
