export { KelmDailyOfferSearchContainer } from './offers/banner/KelmDailyOfferSearchContainer'
export { KelmOffer } from './offers/banner/KelmOffer'
export { KelmOfferScreen } from './offers/screens/KelmOfferScreen'
export { KELMOffers } from './offers/screens/KELMOffers'
