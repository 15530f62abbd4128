import type { Random } from '../catalogue/random'

const best = 5

/** So many grades of one to five stars with the given average, in the order in which they were given. */
export function ratingsOf(count: number, average: number, chance: Random) {
  let lost = Math.round((best - average) * count)
  return Array.from({ length: count }, (_, place) => {
    const left = count - place - 1
    const least = Math.max(0, lost - left * (best - 1))
    // A grade that isn't the best one lacks two stars on average.
    const wanted = chance.chance(lost / (left + 1) / 2) ? chance.pick([1, 1, 1, 2, 3, 4]) : 0
    const missing = Math.min(Math.max(wanted, least), best - 1, lost)
    lost -= missing
    return best - missing
  })
}
