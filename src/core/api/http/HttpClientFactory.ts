import type { HttpRequest } from '../../../platform/http'
import { AppContext, type QarvContext } from '../../shell'
import { HttpClient, type RequestSettings } from './HttpClient'

declare global {
  /** The build's identity, as back ends know it. */
  var httpClientConfigs: {
    brand: string
    platform: string
    bundleVersion: string
    appVersion: string
    appBuildNumber: string
  }
}

/** Makes the HTTP clients of the API layer, a new one for each use. */
export const HttpClientFactory = {
  getDefaultClient: (baseURL: string, settings: RequestSettings = {}) =>
    new HttpClient(baseURL, HttpClientFactory.getBaseClientConfig(settings)),

  getClientWithBasicAuth(baseURL: string, apiKey?: string, settings: RequestSettings = {}) {
    const { headers, ...rest } = HttpClientFactory.getBaseClientConfig(settings)
    const authorization: Record<string, string> = apiKey ? { Authorization: `Basic ${apiKey}` } : {}
    return new HttpClient(baseURL, { ...rest, headers: { ...headers, ...authorization } })
  },

  /** A client that also sends the shell's context values with every request. */
  getClientWithBasicAuthAndContext: async (
    baseURL: string,
    apiKey?: string,
    settings: RequestSettings = {},
  ) => HttpClientFactory.withContext(HttpClientFactory.getClientWithBasicAuth(baseURL, apiKey, settings)),

  getBaseClientConfig: ({ headers, ...settings }: RequestSettings): RequestSettings => ({
    timeout: 30000,
    ...settings,
    headers: { ...headers, 'User-Agent': HttpClientFactory.getUserAgentInfo() },
  }),

  getUserAgentInfo() {
    const { brand, platform, appVersion, appBuildNumber } = globalThis.httpClientConfigs
    return [brand, platform, appVersion, appBuildNumber].join('-')
  },

  addContextParams: (context: QarvContext, request: HttpRequest): HttpRequest => ({
    ...request,
    query: { ...request.query, ...context },
  }),

  withContext: async (client: HttpClient) => tellContext(client),
}

/** Makes a client send the shell's context values, which are read again for each request. */
export function tellContext(client: HttpClient) {
  client.steps.push(async (request) => {
    const context = await AppContext.getQarvContext()
    if (!context) throw new Error('Contexto do app indisponível')
    return HttpClientFactory.addContextParams(context, request)
  })
  return client
}
