/** Phones may lack the measurements that browsers have. */
const timeline = () => (globalThis as { performance?: Partial<Performance> }).performance

export const perfMarkStart = (name: string) => void timeline()?.mark?.(`${name}:start`)

/** Ends a measurement, which the developer tools show under its name. */
export function perfMarkEnd(name: string) {
  const marks = timeline()
  if (!marks?.mark || !marks.measure) return
  marks.mark(`${name}:end`)
  marks.measure(name, `${name}:start`, `${name}:end`)
}
