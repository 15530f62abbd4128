import { readRecord, readRecords } from './readAnswer'

type Reader = (value: unknown) => unknown

/**
 * Makes the reader of a kind of record from how each of its fields is read. A field that can't be read is missing; one
 * without a reader stays as it came.
 */
export const fieldsOf =
  <Value extends object>(readers: { [Key in keyof Value]?: Reader }) =>
  (value: unknown) => {
    const record = readRecord(value)
    const known = new Map(Object.entries<Reader | undefined>(readers))
    const fields = Object.entries(record).map(([name, field]) => [name, (known.get(name) ?? keep)(field)])
    return Object.fromEntries(fields.filter(([, field]) => field !== undefined)) as Value
  }
const keep = (value: unknown) => value

/** The same for a list. A record that lacks what it can't do without falls away. */
export const listOf =
  <Value extends object>(readers: { [Key in keyof Value]?: Reader }, needed?: keyof Value) =>
  (value: unknown) =>
    readRecords(value, (record) => {
      const read = fieldsOf<Value>(readers)(record)
      return needed === undefined || read[needed] !== undefined ? read : undefined
    })
