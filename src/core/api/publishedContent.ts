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
