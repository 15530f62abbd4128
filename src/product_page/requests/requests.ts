import { HttpClient } from '../../core/api'
import { osName } from '../../platform/os'
import type { ProductConfiguration } from '../config/productConfiguration'
import { exchange } from './exchange'

type Headers = Record<string, string>
type Options = { headers?: Headers; timeout?: number }

/** Reads what a back end answers at an address; an answer of another type than JSON comes as text. */
export const fetchJSON = <Body>(url: string, { headers, timeout }: Options = {}) =>
  exchange<Body>(url, { method: 'GET', headers, timeout })

/** Like `fetchJSON`, with a failure in place of the body. */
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

/** Sends a form with files, which may take their time. The second argument is not sent. */
export const postFile = <Body>(url: string, _name: unknown, body: FormData, headers?: Headers) =>
  exchange<Body>(url, { method: 'POST', body, headers: { Accept: undefined, ...headers }, timeout: 60000 })

/** Tells a measurement, whose outcome doesn't matter: the body, or the visit of an address. */
export function fetchMetrics(url: string, body?: string) {
  const told = body ? postJSON(url, body) : new HttpClient(url, { headers: { Accept: undefined } }).get('')
  told.catch(() => undefined)
}

export type App = Pick<ProductConfiguration, 'brandNick' | 'appVersion' | 'appBuildNumber'>

export const formatUserAgent = ({ brandNick, appVersion, appBuildNumber }: App) =>
  [brandNick, osName, appVersion, appBuildNumber].join('-')
