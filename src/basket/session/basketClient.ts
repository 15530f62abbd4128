import { HttpClientFactory } from '../../core/api'
import type { HttpRequest } from '../../platform/http'
import type { BasketBackEnd } from '../config/BasketConfig'
import { basketStore } from '../store/basketStore'
import { reportExposures } from './exposures'

type Headers = HttpRequest['headers']

/** Reaches a back end where the open basket's configuration has it. */
export const basketBackEnd = (name: BasketBackEnd, headers?: Headers, signal?: AbortSignal) =>
  basketClient(basketStore.getState().config.api?.[name] ?? '', headers, signal)

/** Reaches one of the basket's back ends by its address. Each answer tells which tests the customer takes part in. */
export function basketClient(base: string, headers: Headers = {}, signal?: AbortSignal) {
  const client = HttpClientFactory.getDefaultClient(base, { headers, signal })
  client.watchers.push(reportExposures)
  return client
}
