import { createContext, useContext } from 'react'
import { ConfigManager } from './ConfigManager'
import type { ConfigDocument } from './versionedDocument'

declare global {
  /** The configuration of the screen drawn last; services read it when they are built. */
  var configManager: ConfigManager
}

const managers = new WeakMap<ConfigDocument, ConfigManager>()
const noDocument: ConfigDocument = {}

/** Makes a screen's configuration the one that services read, and gives it. */
export function installConfig(given?: ConfigDocument | null, appVersion?: string) {
  const document = given ?? noDocument
  let manager = managers.get(document)
  if (!manager) managers.set(document, (manager = new ConfigManager(document, appVersion)))
  return (globalThis.configManager = manager)
}

/** A feature's `extras` in the configuration that services read; empty where it has none. */
export const extrasOf = <Extras extends object>(feature: string) =>
  globalThis.configManager.getProp<Partial<Extras>>(feature, 'extras', {})

/** Hands a screen's configuration down to its components. */
export const ConfigContext = createContext<ConfigManager | null>(null)

/** The settings at a path of the configuration of the screen that the component belongs to. */
export function useConfig(path: string) {
  return (useContext(ConfigContext) ?? globalThis.configManager).getConfigByPath(path)
}
