import { readRecord, readRecords, type Given } from './readAnswer'

type Reader = (value: unknown) => unknown
/** How each field of a record is read. */
export type Readers<Value> = { [Key in keyof Value]?: (value: unknown) => Value[Key] | undefined }

/** A field that can't be read is missing; one without a reader stays as it came. */
function readFields<Value extends object>(readers: Readers<Value>, record: Given) {
  const known = new Map(Object.entries<Reader | undefined>(readers))
  const fields = Object.entries(record).map(([name, field]) => [name, (known.get(name) ?? asIs)(field)])
  return Object.fromEntries(fields.filter(([, field]) => field !== undefined)) as Value
}
const asIs = (value: unknown) => value

/** Makes the reader of a kind of record from how each of its fields is read. What is no record is an empty one. */
export const fieldsOf =
  <Value extends object>(readers: Readers<Value>) =>
  (value: unknown) =>
    readFields(readers, readRecord(value))

/** The same for a record that may be missing: what is none stays out. Names every field. */
export const recordOf =
  <Value extends object>(readers: Required<Readers<Value>>) =>
  (value: unknown) => {
    const record = readRecord(value)
    return record === value ? readFields<Value>(readers, record) : undefined
  }

/** Reads a record that names things of one kind, such as products by their ids. What can't be read falls away alone. */
export const mapOf =
  <Value>(one: (value: unknown) => Value | undefined) =>
  (value: unknown) =>
    Object.fromEntries(
      Object.entries(readRecord(value))
        .map(([name, given]) => [name, one(given)] as const)
        .filter((entry): entry is readonly [string, Value] => entry[1] !== undefined),
    )

/**
 * Reads a list, each of its records by its fields or as a reader of records does. One that lacks the field that it can't
 * do without falls away, and so does one of which nothing is left.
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
