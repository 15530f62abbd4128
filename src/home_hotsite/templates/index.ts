export { DailyOfferPage } from './dailyOffer/DailyOfferPage'
export { IvuInfoModal } from './dailyOffer/IvuInfoModal'
