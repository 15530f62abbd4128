import type { Random } from '../catalogue/random'

const best = 5

/** Makes a number of ratings from one to five stars with the given average. */
export function ratingsOf(count: number, average: number, chance: Random) {
  let lost = Math.round((best - average) * count)
  return Array.from({ length: count }, (_, place) => {
    const left = count - place - 1
    const least = Math.max(0, lost - left * (best - 1))
    // Ratings below five stars lack two stars on average.
    const wanted = chance.chance(lost / (left + 1) / 2) ? chance.pick([1, 1, 1, 2, 3, 4]) : 0
    const missing = Math.min(Math.max(wanted, least), best - 1, lost)
    lost -= missing
    return best - missing
  })
}
