import { HttpClientFactory } from '../../core/api'
import { joinAddress } from '../../platform/address'
import { groceryConfig } from './groceryConfig'

type Headers = Record<string, string | undefined>

/** The HTTP clients for one request to the partner, with the customer's token. */
export function partnerClients(apiToken: string, signal?: AbortSignal) {
  const config = groceryConfig()
  const headers = {
    'X-TUK-SOURCE': '2',
    'x-tuk-store-brand': brand,
    'X-Requested-With': 'XMLHttpRequest',
    'x-tuk-token': apiToken || config.apiToken,
  }
  const clientAt = (address: string, more?: Headers) =>
    HttpClientFactory.getDefaultClient(address, { signal, headers: { ...headers, ...more } })
  return {
    /** The API of the partner's site. */
    api: clientAt(apiAddress(config.BASE_URL)),
    /** The partner's gateway. Some requests add headers. */
    bffApi: (more?: Headers) => clientAt(config.BASE_URL_BFF, { 'x-tuk-sales-brand': brand, ...more }),
  }
}
export type PartnerClients = ReturnType<typeof partnerClients>

export const apiAddress = (site: string) => joinAddress(site, 'api/v2')

const brand = 'ovra'
