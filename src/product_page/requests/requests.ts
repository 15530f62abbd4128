import { HttpClient } from '../../core/api'
import { osName } from '../../platform/os'
import type { ProductConfiguration } from '../config/productConfiguration'
import { exchange } from './exchange'

type Headers = Record<string, string>
type Options = { headers?: Headers; timeout?: number }

/** Requests an address. Answers of another type than JSON are returned as text. */
export const fetchJSON = <Body>(url: string, { headers, timeout }: Options = {}) =>
  exchange<Body>(url, { method: 'GET', headers, timeout })

/** Like `fetchJSON`, but never rejects: a failure is returned as the body. */
export const fetchJSONAlwaysResolved = <Body>(url: string, headers?: Headers) =>
  fetchJSON<Body>(url, { headers }).catch((failure: unknown) => ({ body: failure }))

export async function fetchHTML(url: string, { headers, timeout = 10000 }: Options = {}) {
  const asked = { Accept: 'text/html', ...headers }
  const answer = await exchange<string>(url, { method: 'GET', headers: asked, timeout })
  return { headers: answer.headers, body: answer.body }
}

export const postJSON = <Body>(url: string, body: string, headers?: Headers) =>
  exchange<Body>(url, { method: 'POST', body, headers: { Accept: undefined, ...headers } })

export const deleteRequest = <Body>(url: string, { headers, timeout }: Options = {}) =>
  exchange<Body>(url, { method: 'DELETE', headers, timeout })

/** Uploads a form with files, with a long timeout. The second argument is ignored. */
export const postFile = <Body>(url: string, _name: unknown, body: FormData, headers?: Headers) =>
  exchange<Body>(url, { method: 'POST', body, headers: { Accept: undefined, ...headers }, timeout: 60000 })

/** Sends a measurement and ignores the outcome. Without a body, it only requests the address. */
export function fetchMetrics(url: string, body?: string) {
  const told = body ? postJSON(url, body) : new HttpClient(url, { headers: { Accept: undefined } }).get('')
  told.catch(() => undefined)
}

export type App = Pick<ProductConfiguration, 'brandNick' | 'appVersion' | 'appBuildNumber'>

export const formatUserAgent = ({ brandNick, appVersion, appBuildNumber }: App) =>
  [brandNick, osName, appVersion, appBuildNumber].join('-')
