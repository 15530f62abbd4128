import type { BrandKey } from '../brand'
import type { ConfigDocument } from './versionedDocument'

/** A screen's own settings, as the shell gives them; features read further keys. */
export type ScreenConfigs = {
  module_name: string
  brand: BrandKey
  screen_id?: string
  env?: string
  userId?: string
  [setting: string]: unknown
}

/** What the shell hands a registered screen when it opens it. */
export type ScreenProperties = {
  configs: ScreenConfigs
  remoteConfigs?: ConfigDocument
  deepLink?: { path?: string; url?: string; query?: string; queryParams?: Record<string, string> }
  [property: string]: unknown
}
