import { address } from '../../platform/address'

/** Deep links of the stores' offers, which only ovra's app has. */
export const allOffersLink = 'ovra://kelm'
export const offerLink = (code: string) => address`ovra://kelm-offer/${code}`
/** From a list of offers: the offer's page then needn't link to the others. */
export const oneOfManyLink = (code: string) => `${offerLink(code)}?hideSeeMoreOffers=true`
