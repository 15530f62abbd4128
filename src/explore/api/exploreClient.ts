/*
 * Builds clients for the feed's back ends, with the configured key and a limit of ten seconds;
 * exploreClient looks the address up, clientAt takes it as given.
 */
import { HttpClientFactory } from '../../core/api'
import type { ExploreConfigs } from '../store/records'

/**
 * Narrows the keys to those ending in "_endpoint", so another setting cannot be passed as an
 * address.
 */
type Endpoint = Extract<keyof ExploreConfigs, `${string}_endpoint`>

/** Asks one of the feed's own back ends. */
export const exploreClient = (configs: ExploreConfigs, endpoint: Endpoint, signal?: AbortSignal) =>
  clientAt(configs[endpoint], configs, signal)

export function clientAt(address = '', { api_key }: ExploreConfigs = {}, signal?: AbortSignal) {
  return HttpClientFactory.getClientWithBasicAuth(address, api_key, {
    timeout: 10000,
    signal,
    headers: { 'Content-Type': 'application/json' },
  })
}
