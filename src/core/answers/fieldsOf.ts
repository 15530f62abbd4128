import { readRecord, readRecords } from './readAnswer'

type Readers<Fields> = { [Name in keyof Fields]-?: (value: unknown) => Fields[Name] | undefined }

/** Reads a record field by field. What a field can't be read as, and what nobody named, stays out; nothing left is none. */
export const fieldsOf =
  <Fields extends object>(readers: Readers<Fields>) =>
  (value: unknown): Fields | undefined => {
    const record = readRecord(value)
    const read = Object.entries(readers as Record<string, (field: unknown) => unknown>).flatMap(
      ([name, readField]) => {
        const field = readField(record[name])
        return field === undefined ? [] : [[name, field]]
      },
    )
    return read.length ? (Object.fromEntries(read) as Fields) : undefined
  }

/** Reads a list, each of its records in the same way. What is no list is none. */
export const listOf =
  <Read>(read: (value: unknown) => Read | undefined) =>
  (value: unknown) =>
    Array.isArray(value) ? readRecords(value, read) : undefined
