import { fieldsOf, readRecord, readRecords, readText } from '../answers'
import type { ComponentData, PagePublications, Publication } from './publishedContent'

/** What all blocks have. Each type's own fields are read by the block that it is drawn with. */
const readComponent: (value: unknown) => ComponentData = fieldsOf<ComponentData>({
  _id: readText,
  type: readText,
  title: readText,
  placementId: readText,
  isFirstLaunch: readText,
  children: (value) => readRecords(value, readComponent),
})

/** A publication with what its fields are, whatever editors' tools wrote; what can't be read isn't there. */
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
