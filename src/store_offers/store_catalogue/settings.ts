import { extrasOf, useConfig } from '../../core/config'

/** The catalogue's place in the configuration, under which its services read theirs, too. */
export const featurePath = 'kelmStore'

/** The catalogue's settings. */
export type CatalogueSettings = {
  /** Reopens the store that was open lately. */
  section?: { enabled?: boolean; periodLimitInMinutes?: number }
  /** Whether stores are sought by the way in which products reach the customer. */
  storeTypeSelectionEnabled?: boolean
  /** The chain itself as a seller. */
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
