import { HttpClientFactory } from '../../core/api'
import type { HttpRequest } from '../../platform/http'
import type { BasketBackEnd } from '../config/BasketConfig'
import { basketStore } from '../store/basketStore'
import { reportExposures } from './exposures'

type Headers = HttpRequest['headers']

/** A client for one of the back ends in the basket's configuration. */
export const basketBackEnd = (name: BasketBackEnd, headers?: Headers, signal?: AbortSignal) =>
  basketClient(basketStore.getState().config.api?.[name] ?? '', headers, signal)

/** A client for a back end of the basket. It reports the A/B tests that an answer names. */
export function basketClient(base: string, headers: Headers = {}, signal?: AbortSignal) {
  const client = HttpClientFactory.getDefaultClient(base, { headers, signal })
  client.watchers.push(reportExposures)
  return client
}
