import { departments } from './departments'
import { discounted } from './products'

/** The home's offers of the day. */
export const dailyDeals = discounted.slice(5, 9)

/** Discounted products of different departments: from each the one at position `place`. */
export const mixedOffers = (place: number, count: number) =>
  departments
    .flatMap(({ id }) => discounted.filter(({ department }) => department.id === id)[place] ?? [])
    .slice(0, count)

/** The home's offers that end today. */
export const lastHours = mixedOffers(0, 4)
