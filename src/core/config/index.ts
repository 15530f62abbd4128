export { ConfigManager, type EndpointConfig } from './ConfigManager'
export { ConfigContext, installConfig, useConfig } from './currentConfig'
export type { ScreenConfigs, ScreenProperties } from './screenProperties'
export type { ConfigDocument, Settings } from './versionedDocument'
