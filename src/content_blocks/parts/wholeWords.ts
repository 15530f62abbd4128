/** The size at which even the longest word of a label stays whole in a narrow place. */
export const wholeWords = (label = '', size: number, room: number) =>
  Math.min(size, Math.floor(room / Math.max(...label.split(' ').map(widthOf), 1)))

/** How many times as wide as high a word is, near enough. */
const widthOf = (word: string) =>
  [...word].reduce((width, letter) => width + widths.find(([kind]) => kind.test(letter))![1], 0)

const widths = [
  [/[fijlrt]/, 0.32],
  [/[mw]/, 0.88],
  [/\p{Lu}/u, 0.63],
  [/./u, 0.55],
] as const
