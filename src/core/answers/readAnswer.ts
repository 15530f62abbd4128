/** Unchecked data of a back end or an editor: any field may have another type than expected. */
export type Given = Readonly<Record<string, unknown>>

/** A text, which may have come as a number; undefined for anything else. */
export function readText(value: unknown) {
  if (typeof value === 'string') return value
  return typeof value === 'number' && Number.isFinite(value) ? String(value) : undefined
}

/** A number, which may have come as a text; undefined for anything else. */
export function readNumber(value: unknown) {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined
}

/** An id, kept as text or number because it is sent back as it came. */
export const readId = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined
export type Id = string | number

/** A record; an empty one for anything else. */
export const readRecord = (value: unknown): Given => (isRecord(value) ? value : {})

/** Reads each record of a list with `read`, and skips those that it can't read. */
export function readRecords(value: unknown): Given[]
export function readRecords<Read>(value: unknown, read: (record: Given) => Read | undefined): Read[]
export function readRecords(value: unknown, read: (record: Given) => unknown = (record) => record) {
  if (!Array.isArray(value)) return []
  return value.filter(isRecord).flatMap((record) => {
    const readable = attempt(() => read(record))
    return readable === undefined ? [] : [readable]
  })
}

/** The texts of a list; anything else is skipped. */
export const readTexts = (value: unknown) =>
  Array.isArray(value) ? value.map(readText).filter((text) => text !== undefined) : []

const isRecord = (value: unknown): value is Given =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

function attempt<Read>(read: () => Read) {
  try {
    return read()
  } catch {
    return undefined
  }
}
