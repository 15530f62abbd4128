import type { EndpointConfig } from '../../config'
import { HttpClient, type RequestSettings } from './HttpClient'
import { HttpClientFactory, tellContext } from './HttpClientFactory'

/** Reads a back end's address and key from the configuration at `path`, and makes the kinds of client that call it. */
export function backEnd(path: string) {
  const config: EndpointConfig = globalThis.configManager.getConfigByPath(path)
  const { endpoint: baseURL = '', apiKey } = config
  const basic = (settings?: RequestSettings) =>
    HttpClientFactory.getClientWithBasicAuth(baseURL, apiKey, settings)
  return {
    config,
    /** Sends neither the app's user agent nor the key. */
    bare: (settings?: RequestSettings) => new HttpClient(baseURL, settings),
    plain: (settings?: RequestSettings) => HttpClientFactory.getDefaultClient(baseURL, settings),
    basic,
    context: (settings?: RequestSettings) => tellContext(basic(settings)),
  }
}
