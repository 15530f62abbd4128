import { readRecord, readRecords } from './readAnswer'

type Readers<Fields> = { [Name in keyof Fields]-?: (value: unknown) => Fields[Name] | undefined }

/** Reads a record field by field. What a field can't be read as, and what nobody named, stays out. */
export const fieldsOf =
  <Fields extends object>(readers: Readers<Fields>) =>
  (value: unknown): Fields | undefined => {
    if (typeof value !== 'object' || !value || Array.isArray(value)) return undefined
    const record = readRecord(value)
    const read = Object.entries(readers as Record<string, (field: unknown) => unknown>).flatMap(
      ([name, readField]) => {
        const field = readField(record[name])
        return field === undefined ? [] : [[name, field]]
      },
    )
    return Object.fromEntries(read) as Fields
  }

/** Reads a list, each of its records in the same way; one of which nothing is left falls away. What is no list is none. */
export const listOf =
  <Read extends object>(readOne: (value: unknown) => Read | undefined) =>
  (value: unknown) =>
    Array.isArray(value)
      ? readRecords(value, (record) => {
          const read = readOne(record)
          return read && Object.keys(read).length ? read : undefined
        })
      : undefined
