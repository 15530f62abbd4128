type Data = Record<string, unknown>

/** Deep merge of `over` into `base`. Undefined values are ignored; lists and null replace the whole value. */
export function overlay<Base extends object>(base: Base, over: object): Base {
  const entries = Object.entries(over).flatMap(([key, value]) => {
    if (value === undefined) return []
    const below = Object.hasOwn(base, key) ? (base as Data)[key] : undefined
    return [[key, isRecord(value) ? overlay(isRecord(below) ? below : {}, value) : (value as unknown)]]
  })
  return { ...base, ...(Object.fromEntries(entries) as object) }
}

/** Only plain objects are merged: components and class instances replace the whole value. */
const isRecord = (value: unknown): value is Data =>
  typeof value === 'object' &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  !('$$typeof' in value)
