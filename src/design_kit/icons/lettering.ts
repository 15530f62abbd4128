type Letter = (x: number, y: number) => string

/** Round letters of one stroke, 8 wide and 8 high on the line y; "d" rises to 12. */
const letters: Record<string, Letter> = {
  d: (x, y) => `M${x + 8} ${y - 4}a4 4 0 1 1-8 0 4 4 0 0 1 8 0zM${x + 8} ${y - 12}v12`,
  o: (x, y) => `M${x + 8} ${y - 4}a4 4 0 1 1-8 0 4 4 0 0 1 8 0z`,
  r: (x, y) => `M${x + 1} ${y}v-8M${x + 1} ${y - 4}q0-4 4.5-4`,
  e: (x, y) => `M${x} ${y - 4}h8a4 4 0 1 0-1.3 3`,
  i: (x, y) => `M${x + 1} ${y}v-8M${x + 1} ${y - 11.6}v.1`,
  v: (x, y) => `M${x} ${y - 8}l4 8 4-8`,
  u: (x, y) => `M${x} ${y - 8}v4a4 4 0 0 0 8 0v-4M${x + 8} ${y - 4}v4`,
}
const widths: Record<string, number> = { r: 6, i: 2 }

/** A word as one path, to be drawn as a line. */
export function lettering(word: string, x: number, y: number) {
  let at = x
  return [...word]
    .map((letter) => {
      const path = letters[letter]?.(at, y) ?? ''
      at += (widths[letter] ?? 8) + 3
      return path
    })
    .join('')
}
