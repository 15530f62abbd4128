import { departments } from './departments'
import { discounted } from './products'

/** The home's offers of the day. */
export const dailyDeals = discounted.slice(5, 9)

/** Offers from all over the shop: of each department the one at a place. */
export const mixedOffers = (place: number, count: number) =>
  departments
    .flatMap(({ id }) => discounted.filter(({ department }) => department.id === id)[place] ?? [])
    .slice(0, count)

/** The home's offers that end today. */
export const lastHours = mixedOffers(0, 4)
