import { address } from '../../platform/address'

/** Deep links of the stores' offers, which only ovra's app has. */
export const allOffersLink = 'ovra://kelm'
export const offerLink = (code: string) => address`ovra://kelm-offer/${code}`
/** For those who came from several offers, and find more by going back. */
export const oneOfManyLink = (code: string) => `${offerLink(code)}?hideSeeMoreOffers=true`
