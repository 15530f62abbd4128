/** About as many lines as fit on a screen. The lines below fade in together with the last of them. */
const lastInTurn = 5

/** Lines fade in one after another. */
export const entryDelay = (index: number, first: number, step: number) =>
  first + step * Math.min(index, lastInTurn)
