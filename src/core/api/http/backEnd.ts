import type { EndpointConfig } from '../../config'
import { HttpClient, type RequestSettings } from './HttpClient'
import { HttpClientFactory, tellContext } from './HttpClientFactory'

/** A back end as the configuration describes it at a client's path, with the kinds of client that reach it. */
export function backEnd(path: string) {
  const config: EndpointConfig = globalThis.configManager.getConfigByPath(path)
  const { endpoint: baseURL = '', apiKey } = config
  const basic = (settings?: RequestSettings) =>
    HttpClientFactory.getClientWithBasicAuth(baseURL, apiKey, settings)
  return {
    config,
    /** Says nothing of the app. */
    bare: (settings?: RequestSettings) => new HttpClient(baseURL, settings),
    plain: (settings?: RequestSettings) => HttpClientFactory.getDefaultClient(baseURL, settings),
    basic,
    context: (settings?: RequestSettings) => tellContext(basic(settings)),
  }
}
