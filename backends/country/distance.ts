import { findState, type State } from './states'

/** The distance class of two states: 0 within one, 1 within a zone, 2 between zones, 3 to or from the north. */
function distanceBetween(from: State, to: State) {
  if (from.code === to.code) return 0
  if (from.zone === to.zone) return 1
  return [from.zone, to.zone].includes('Norte') ? 3 : 2
}

/** The distance class from the nearest of some states to another. */
export const distanceFrom = (codes: string[], to: State) =>
  Math.min(...codes.flatMap((code) => findState(code) ?? []).map((from) => distanceBetween(from, to)))
