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
/** An empty list stands for a page that couldn't be had. */
export type AskedPublications = PagePublications | never[]

/** What is published in one slot of a page. */
export const publishedIn = (page: AskedPublications, slot: string) =>
  Array.isArray(page) || !Object.hasOwn(page, slot) ? undefined : page[slot]

/** The publications of a page in the order of these slots; those in other slots stay out. */
export const inSlots = (page: AskedPublications, slots: readonly string[]) =>
  slots.flatMap<Publication>((slot) => publishedIn(page, slot.toLowerCase()) || [])
