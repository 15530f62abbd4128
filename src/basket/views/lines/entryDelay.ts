/** As many lines as a screen shows; those further down come up with the last of them. */
const lastInTurn = 5

/** Lines fade in one after another. */
export const entryDelay = (index: number, first: number, step: number) =>
  first + step * Math.min(index, lastInTurn)
