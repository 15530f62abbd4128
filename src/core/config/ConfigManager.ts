import merge from 'deepmerge'
import { versionedDocument, type ConfigDocument, type Settings } from './versionedDocument'

/** What a path of the configuration holds for a feature, a service or a back end's client. */
export type EndpointConfig = Settings & {
  endpoint?: string
  apiKey?: string
  enabled?: boolean
  extras?: Settings
  sharedFeatures: Settings
}

/** Answers look-ups in the remote configuration; more specific settings win over common ones. */
export class ConfigManager {
  readonly config: ConfigDocument
  private readonly known = new Map<string, EndpointConfig>()

  constructor(document?: ConfigDocument | null, appVersion: string = globalThis.appInfo.appVersion) {
    this.config = ConfigManager.setupVersionedConfig(document ?? {}, appVersion)
  }

  static setupVersionedConfig(document: ConfigDocument, appVersion: string) {
    return versionedDocument(document, appVersion)
  }

  mergeWithCommon(settings: Settings = {}): Settings {
    return join(this.config.sharedFeatures ?? {}, settings)
  }

  getFeatureConfig(name: string) {
    return this.mergeWithCommon(own(this.config.features, name))
  }

  /** The settings at "feature/service/client": each level inherits the one above, and the common settings. */
  getConfigByPath(path: string) {
    const config = this.known.get(path) ?? this.walk(path)
    this.known.set(path, config)
    return config
  }

  getProp<Value>(path: string, key: string, fallback?: Value) {
    return (this.getConfigByPath(path)[key] || fallback) as Value
  }

  /**
   * Most settings are common ones. They aren't copied at every level, since a screen's content waits for the first
   * look-ups.
   */
  private walk(path: string): EndpointConfig {
    const end = path.lastIndexOf('/')
    if (end < 0) {
      const root = this.getFeatureConfig(path)
      return { ...root, sharedFeatures: this.mergeWithCommon(own(root, 'sharedFeatures')) }
    }
    const { sharedFeatures, ...above } = this.getConfigByPath(path.slice(0, end))
    const settings = own(sharedFeatures, path.slice(end + 1))
    return { ...join(above, settings), sharedFeatures: this.mergeWithCommon(settings) }
  }
}

const join = (common: Settings, specific: Settings): Settings => merge(common, specific, { clone: false })
const own = (record: Settings | undefined, key: string) =>
  record && Object.hasOwn(record, key) ? ((record[key] ?? {}) as Settings) : {}
