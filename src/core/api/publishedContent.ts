/** A block as editors fill it in; what else it holds depends on its type. */
export type ComponentData = {
  _id?: string
  type?: string
  title?: string
  placementId?: string
  isFirstLaunch?: string
  children?: ComponentData[]
  [field: string]: unknown
}

/** A block published at a place. */
export type Publication = {
  _id?: string
  name?: string
  position?: string
  type?: string
  crmkey?: string
  linkUrl?: string
  small?: string
  component?: ComponentData
  [field: string]: unknown
}

/** What a page holds, by the lower-cased names of its slots. */
export type PagePublications = Record<string, Publication>

/** The publications of a page in the order of these slots; those in other slots stay out. */
export const inSlots = (page: PagePublications, slots: readonly string[]) =>
  slots
    .map((slot) => slot.toLowerCase())
    .flatMap<Publication>((slot) => (Object.hasOwn(page, slot) && page[slot]) || [])
