import { readRecord, readText, type Given } from '../answers'

export type Readers = Readonly<Record<string, (value: unknown) => unknown>>

/** A record with its known fields as they are read: what can't be is missing. Others stay as they came. */
export const readFields = (record: Given, readers: Readers): Given =>
  Object.fromEntries(
    Object.entries(record).flatMap(([field, given]) => {
      const value = Object.hasOwn(readers, field) ? readers[field]?.(given) : given
      return value === undefined ? [] : [[field, value]]
    }),
  )

/** The same reader for several fields. */
export const each = (read: (value: unknown) => unknown, ...fields: string[]): Readers =>
  Object.fromEntries(fields.map((field) => [field, read]))

export const texts = (...fields: string[]) => each(readText, ...fields)

/** Reads a record that stands in a field. */
export const within = (readers: Readers) => (value: unknown) => readFields(readRecord(value), readers)
