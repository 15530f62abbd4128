import merge from 'deepmerge'
import coerce from 'semver/functions/coerce'
import satisfies from 'semver/functions/satisfies'

export type Settings = Record<string, unknown>
/** The app's remote configuration: settings of each feature, common ones, and changes for ranges of app versions. */
export type ConfigDocument = {
  features?: Record<string, Settings>
  sharedFeatures?: Settings
  appVersion?: Record<string, Partial<ConfigDocument>>
}

/** The document with the change of the first range that holds the app's version. */
export function versionedDocument(document: ConfigDocument, appVersion: string): ConfigDocument {
  const changes = Object.entries(document.appVersion ?? {})
  const version = changes.length > 0 && coerce(appVersion)
  const change = version && changes.find(([range]) => satisfies(version, range))?.[1]
  return change ? merge(document, change) : document
}
