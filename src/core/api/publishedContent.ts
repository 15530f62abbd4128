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

/** A block published in a slot of a page. */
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

/** The publications of a page, by the lower-cased names of their slots. */
export type PagePublications = Record<string, Publication>
/** An empty list stands for a page that failed to load. */
export type AskedPublications = PagePublications | never[]

/** What is published in one slot of a page. */
export const publishedIn = (page: AskedPublications, slot: string) =>
  Array.isArray(page) || !Object.hasOwn(page, slot) ? undefined : page[slot]

/** The publications in these slots of a page, in this order. */
export const inSlots = (page: AskedPublications, slots: readonly string[]) =>
  slots.flatMap<Publication>((slot) => publishedIn(page, slot.toLowerCase()) || [])
