import { HttpClientFactory } from '../../core/api'
import type { ConfigDocument } from '../../core/config'
import { orElse } from '../../core/failures'
import { callShell, shellOffers } from '../../core/shell'

type Published = { configs?: ConfigDocument }
/** The document that was loaded last; one for the process. */
let loaded: Published | undefined

async function load(name: string, path: string) {
  const endpoint = AppConfigClient.setupConfigsEndpoint(name, path)
  if (!endpoint) throw new Error('Documento sem nome ou caminho')
  return (await HttpClientFactory.getDefaultClient(endpoint).get<Published>('')).data
}

/** Settings of features by their names: those that the shell has, and those that the configuration service publishes. */
export const AppConfigClient = {
  async getNativeFeatureByName(name: string) {
    if (!shellOffers('AppConfig', 'getConfigByName')) throw new Error('Theres no such native module.')
    return callShell('AppConfig', 'getConfigByName', name)
  },
  setupConfigsPath: (name: string, path: string) => `${path}/${name.toLowerCase()}`,
  setupConfigsEndpoint(name?: string, path?: string) {
    const { endpoint = '' } = globalThis.configManager.getConfigByPath('explore/appConfigApiClient')
    return name && path ? `${endpoint}/${AppConfigClient.setupConfigsPath(name, path)}` : undefined
  },
  /** Loads the document that `getFeature` reads. If that fails, the former one stays. */
  initConfig(name: string, path: string) {
    void orElse('qarv-appconfig initConfig error', undefined, async () => {
      loaded = await load(name, path)
    })
  },
  get(name: string, path: string, callback: (document?: Published) => void) {
    void orElse('qarv-appconfig get error', undefined, () => load(name, path)).then(callback)
  },
  getFeature: (name: string) => loaded?.configs?.features?.[name],
}
