/** The same items in random order. */
export function shuffle<Item>(items: readonly Item[]) {
  const mixed = [...items]
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1))
    ;[mixed[last], mixed[other]] = [mixed[other]!, mixed[last]!]
  }
  return mixed
}
/** A random whole number, at least `low` and below `high`. */
export const getRandomInt = (low: number, high: number) => low + Math.floor(Math.random() * (high - low))
