import { readRecord, readRecords, type Given } from './readAnswer'

type Reader = (value: unknown) => unknown
/** How each field of a record is read. */
export type Readers<Value> = { [Key in keyof Value]?: (value: unknown) => Value[Key] | undefined }

/** Leaves out fields that can't be read, and keeps those without a reader as they are. */
function readFields<Value extends object>(readers: Readers<Value>, record: Given) {
  const known = new Map(Object.entries<Reader | undefined>(readers))
  const fields = Object.entries(record).map(([name, field]) => [name, (known.get(name) ?? asIs)(field)])
  return Object.fromEntries(fields.filter(([, field]) => field !== undefined)) as Value
}
const asIs = (value: unknown) => value

/** Makes a reader for a record from the readers of its fields. Anything but a record is read as an empty one. */
export const fieldsOf =
  <Value extends object>(readers: Readers<Value>) =>
  (value: unknown) =>
    readFields(readers, readRecord(value))

/** The same, but gives undefined for anything but a record. Needs a reader for every field. */
export const recordOf =
  <Value extends object>(readers: Required<Readers<Value>>) =>
  (value: unknown) => {
    const record = readRecord(value)
    return record === value ? readFields<Value>(readers, record) : undefined
  }

/** Makes a reader for a record of like values, such as products by id. Values that can't be read are skipped. */
export const mapOf =
  <Value>(one: (value: unknown) => Value | undefined) =>
  (value: unknown) =>
    Object.fromEntries(
      Object.entries(readRecord(value))
        .map(([name, given]) => [name, one(given)] as const)
        .filter((entry): entry is readonly [string, Value] => entry[1] !== undefined),
    )

/**
 * Makes a reader for a list, from a reader for its records or from those of their fields. Records that lack the
 * `needed` field, or have no readable field at all, are skipped.
 */
export const listOf =
  <Value extends object>(
    one: Readers<Value> | ((value: unknown) => Value | undefined),
    needed?: keyof Value,
  ) =>
  (value: unknown) =>
    readRecords(value, (record) => {
      const read = typeof one === 'function' ? one(record) : readFields<Value>(one, record)
      const isSound = read && (needed === undefined ? Object.keys(read).length : read[needed] !== undefined)
      return isSound ? read : undefined
    })
