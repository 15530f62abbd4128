import { readRecord, readRecords, readText, type Given } from '../answers'
import type { ComponentData, PagePublications, Publication } from './publishedContent'

type Readers = Readonly<Record<string, (value: unknown) => unknown>>

/** What all blocks have. Each type's own fields are read by the block that it is drawn with. */
const ofComponent: Readers = {
  _id: readText,
  type: readText,
  title: readText,
  placementId: readText,
  isFirstLaunch: readText,
  children: (value) => readRecords(value, readComponent),
}
const ofPublication: Readers = {
  _id: readText,
  name: readText,
  position: readText,
  type: readText,
  crmkey: readText,
  linkUrl: readText,
  small: readText,
  component: (value) => readComponent(readRecord(value)),
}

const readComponent = (given: Given): ComponentData => readFields(given, ofComponent)

/** A publication with what its fields are, whatever editors' tools wrote; what can't be read isn't there. */
export const readPublication = (given: Given): Publication => readFields(given, ofPublication)

export const readPublications = (page: Given): PagePublications =>
  Object.fromEntries(
    Object.entries(page).flatMap(([slot, given]) =>
      readRecords([given], readPublication).map((publication) => [slot, publication]),
    ),
  )

const readFields = (given: Given, readers: Readers) =>
  Object.fromEntries(
    Object.entries(given).flatMap(([name, value]) => {
      const read = Object.hasOwn(readers, name) ? readers[name]?.(value) : value
      return read === undefined ? [] : [[name, read]]
    }),
  )
