type Letter = { width: number; draw: (x: number, y: number) => string }

const ring = (x: number, y: number) => `M${x + 8} ${y - 4}a4 4 0 1 1-8 0 4 4 0 0 1 8 0z`

/** Round letters of one stroke, which stand on the line y, 8 high, or 12 with an ascender. */
const letters: Record<string, Letter> = {
  a: { width: 8, draw: (x, y) => `${ring(x, y)}M${x + 8} ${y - 8}v8` },
  b: { width: 8, draw: (x, y) => `${ring(x, y)}M${x} ${y - 12}v12` },
  d: { width: 8, draw: (x, y) => `${ring(x, y)}M${x + 8} ${y - 12}v12` },
  e: { width: 8, draw: (x, y) => `M${x} ${y - 4}h8a4 4 0 1 0-1.3 3` },
  i: { width: 1, draw: (x, y) => `M${x} ${y}v-8M${x} ${y - 11.6}v.1` },
  o: { width: 8, draw: ring },
  r: { width: 4, draw: (x, y) => `M${x} ${y}v-8M${x} ${y - 4}q0-4 4.5-4` },
  u: { width: 8, draw: (x, y) => `M${x} ${y - 8}v4a4 4 0 0 0 8 0v-4M${x + 8} ${y - 4}v4` },
  v: { width: 8, draw: (x, y) => `M${x} ${y - 8}l4 8 4-8` },
  x: { width: 7, draw: (x, y) => `M${x} ${y - 8}l7 8M${x + 7} ${y - 8}l-7 8` },
}

/** A word as one path, to be drawn as a line. */
export function lettering(word: string, x: number, y: number) {
  let at = x
  return [...word]
    .map((name) => {
      const letter = letters[name]
      const path = letter?.draw(at, y) ?? ''
      at += (letter?.width ?? 8) + 3.5
      return path
    })
    .join('')
}
