import { fieldsOf, readRecord, readRecords, readText } from '../answers'
import type { ComponentData, PagePublications, Publication } from './publishedContent'

/** Reads the fields that all blocks have. Those of a single type are read by its own component. */
const readComponent: (value: unknown) => ComponentData = fieldsOf<ComponentData>({
  _id: readText,
  type: readText,
  title: readText,
  placementId: readText,
  isFirstLaunch: readText,
  children: (value) => readRecords(value, readComponent),
})

/** Reads a publication, whatever types the editors' tools wrote; fields that can't be read are left out. */
export const readPublication = fieldsOf<Publication>({
  _id: readText,
  name: readText,
  position: readText,
  type: readText,
  crmkey: readText,
  linkUrl: readText,
  small: readText,
  component: readComponent,
})

export const readPublications = (page: unknown): PagePublications =>
  Object.fromEntries(
    Object.entries(readRecord(page)).flatMap(([slot, given]) =>
      readRecords([given], readPublication).map((publication) => [slot, publication]),
    ),
  )
