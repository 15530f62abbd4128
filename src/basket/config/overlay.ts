type Data = Record<string, unknown>

/** Lays one record over another, level by level. What isn't set replaces nothing; lists and null replace whole. */
export function overlay<Base extends object>(base: Base, over: object): Base {
  const entries = Object.entries(over).flatMap(([key, value]) => {
    if (value === undefined) return []
    const below = Object.hasOwn(base, key) ? (base as Data)[key] : undefined
    return [[key, isRecord(value) ? overlay(isRecord(below) ? below : {}, value) : (value as unknown)]]
  })
  return { ...base, ...(Object.fromEntries(entries) as object) }
}

/** Components and other values of a class are taken as they are. */
const isRecord = (value: unknown): value is Data =>
  typeof value === 'object' &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  !('$$typeof' in value)
