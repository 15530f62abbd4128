import { extrasOf, useConfig } from '../../core/config'

/** The path of the catalogue's configuration. Its services' configurations lie below it. */
export const featurePath = 'kelmStore'

/** The catalogue's settings. */
export type CatalogueSettings = {
  /** Whether, and for how long, the catalogue reopens the last store. */
  section?: { enabled?: boolean; periodLimitInMinutes?: number }
  /** Whether customers choose between delivery and pick-up, and find only stores that offer it. */
  storeTypeSelectionEnabled?: boolean
  /** The chain's own seller id. */
  kelmStoreId?: string
  operationTime?: { enabled?: boolean; message?: string; intervalToShowWarningInDays?: number }
  rulesDeeplink?: string
  ignoredTagsOnRenderDescriptionHTML?: string[]
  /** The brand's site, for links that customers share. */
  siteAddress?: string
  /** Where the logos of sellers lie. */
  logoServer?: string
}

export const catalogueSettings = () => extrasOf<CatalogueSettings>(featurePath)

/** The same for components. */
export const useCatalogueSettings = () => (useConfig(featurePath).extras ?? {}) as CatalogueSettings
