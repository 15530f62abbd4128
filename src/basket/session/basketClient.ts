import { HttpClientFactory } from '../../core/api'
import type { HttpRequest } from '../../platform/http'
import { reportExposures } from './exposures'

/** Reaches one of the basket's back ends. Each answer tells which tests the customer takes part in. */
export function basketClient(base: string, headers: HttpRequest['headers'] = {}, signal?: AbortSignal) {
  const client = HttpClientFactory.getDefaultClient(base, { headers, signal })
  client.watchers.push(reportExposures)
  return client
}
