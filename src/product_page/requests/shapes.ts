import { readNumber, readText } from '../../core/answers'

/** Reads a value as one kind, and gives nothing where it is another. */
type Shape = (value: unknown) => unknown

export const text: Shape = readText
export const number: Shape = readNumber

/** A list without what can't be read. */
export const list =
  (item: Shape): Shape =>
  (value) =>
    Array.isArray(value) ? value.map(item).filter((one) => one !== undefined) : undefined

/** A record whose named fields have their kinds; others stay as they are. Without one of the needed fields it is none. */
export const record =
  (fields: Readonly<Record<string, Shape>>, ...needed: string[]): Shape =>
  (value) => {
    if (!isRecord(value)) return undefined
    const known = new Map(Object.entries(fields))
    const found = read(value, (name, one) => (known.get(name) ?? asItIs)(one))
    return needed.every((name) => Object.hasOwn(found, name)) ? found : undefined
  }

/** A record that names things of one kind. */
export const byName =
  (item: Shape): Shape =>
  (value) =>
    isRecord(value) ? read(value, (_name, one) => item(one)) : undefined

/** Reads a back end's answer, from which anything may come. What is needed of it makes the request fail where it lacks. */
export const answer =
  <Answer>(shape: Shape) =>
  (value: unknown) => {
    const read = shape(value)
    if (read === undefined) throw new Error('Resposta ilegível')
    return read as Answer
  }

const asItIs: Shape = (value) => value
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const read = (value: object, readField: (name: string, one: unknown) => unknown) =>
  Object.fromEntries(
    Object.entries(value)
      .map(([name, one]) => [name, readField(name, one)] as const)
      .filter(([, one]) => one !== undefined),
  )
