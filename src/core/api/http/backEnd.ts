import type { EndpointConfig } from '../../config'
import type { RequestSettings } from './HttpClient'
import { HttpClientFactory, tellContext } from './HttpClientFactory'

/** A back end as the configuration describes it at a client's path, with the three kinds of client that reach it. */
export function backEnd(path: string) {
  const config: EndpointConfig = globalThis.configManager.getConfigByPath(path)
  const { endpoint: baseURL = '', apiKey } = config
  const basic = (settings?: RequestSettings) =>
    HttpClientFactory.getClientWithBasicAuth(baseURL, apiKey, settings)
  return {
    config,
    plain: (settings?: RequestSettings) => HttpClientFactory.getDefaultClient(baseURL, settings),
    basic,
    context: (settings?: RequestSettings) => tellContext(basic(settings)),
  }
}
