/**
 * Turns words into SVG path data, so that a mark can carry lettering without a font. Each entry of
 * `letters` has an advance width and a function that draws it from its left edge x on the line y,
 * and `lettering` walks a word and moves x on after each letter. `letteringWidth` adds up the same
 * widths and gaps, so the two must change together. A character without an entry draws nothing but
 * takes 8 units in both.
 */
type Letter = { width: number; draw: (x: number, y: number) => string }

/**
 * Two half circles of radius 4, begun and ended at the rightmost point, so the bowl fills x to x +
 * 8 and y - 8 to y.
 */
const ring = (x: number, y: number) => `M${x + 8} ${y - 4}a4 4 0 1 1-8 0 4 4 0 0 1 8 0z`

/** Round letters of one stroke, which stand on the line y, 8 high, or 12 with an ascender. */
const letters: Record<string, Letter> = {
  a: { width: 8, draw: (x, y) => `${ring(x, y)}M${x + 8} ${y - 8}v8` },
  b: { width: 8, draw: (x, y) => `${ring(x, y)}M${x} ${y - 12}v12` },
  c: { width: 7, draw: (x, y) => `M${x + 7} ${y - 6.6}a4 4 0 1 0 0 5.2` },
  d: { width: 8, draw: (x, y) => `${ring(x, y)}M${x + 8} ${y - 12}v12` },
  e: { width: 8, draw: (x, y) => `M${x} ${y - 4}h8a4 4 0 1 0-1.3 3` },
  h: { width: 8, draw: (x, y) => `M${x} ${y}v-12M${x} ${y - 4}a4 4 0 0 1 8 0v4` },
  i: { width: 1, draw: (x, y) => `M${x} ${y}v-8M${x} ${y - 11.6}v.1` },
  l: { width: 1, draw: (x, y) => `M${x} ${y}v-12` },
  m: { width: 12, draw: (x, y) => `M${x} ${y}v-8M${x} ${y - 5}a3 3 0 0 1 6 0v5m0-5a3 3 0 0 1 6 0v5` },
  n: { width: 8, draw: (x, y) => `M${x} ${y}v-8M${x} ${y - 4}a4 4 0 0 1 8 0v4` },
  o: { width: 8, draw: ring },
  p: { width: 8, draw: (x, y) => `${ring(x, y)}M${x} ${y - 8}v12` },
  r: { width: 4, draw: (x, y) => `M${x} ${y}v-8M${x} ${y - 4}q0-4 4.5-4` },
  s: {
    width: 6,
    draw: (x, y) =>
      `M${x + 6} ${y - 6.9}c-.8-.7-1.8-1.1-3-1.1-1.8 0-3 .8-3 2.1 0 3 6.2 1 6.2 3.9 0 1.3-1.3 2-3.2 2-1.3 0-2.5-.4-3.2-1.2`,
  },
  t: { width: 4.5, draw: (x, y) => `M${x + 1.5} ${y - 11}v8.5q0 2.5 3 2.5M${x} ${y - 8}h4.5` },
  u: { width: 8, draw: (x, y) => `M${x} ${y - 8}v4a4 4 0 0 0 8 0v-4M${x + 8} ${y - 4}v4` },
  v: { width: 8, draw: (x, y) => `M${x} ${y - 8}l4 8 4-8` },
  x: { width: 7, draw: (x, y) => `M${x} ${y - 8}l7 8M${x + 7} ${y - 8}l-7 8` },
}

/**
 * Added after each letter; `letteringWidth` starts at minus one gap to cancel the last, so "ivu"
 * is 1 + 8 + 8 + 2 × 3.5 = 24 wide, and an empty word comes out as -3.5.
 */
const gap = 3.5

/** How wide a word is drawn. */
export const letteringWidth = (word: string) =>
  [...word].reduce((width, name) => width + (letters[name]?.width ?? 8) + gap, -gap)

/** A word as one path, to be drawn as a line. */
export function lettering(word: string, x: number, y: number) {
  // The left edge of the next letter, moved on inside `map`, which therefore has to run in word
  // order: "ivu" from 29 puts its letters at 29, 33.5 and 45.
  let at = x
  return [...word]
    .map((name) => {
      const letter = letters[name]
      const path = letter?.draw(at, y) ?? ''
      at += (letter?.width ?? 8) + gap
      return path
    })
    .join('')
}
