import type { SessionNews } from '../../core/session'
import { HttpClientFactory } from '../../core/api'
import { apiAddress } from '../api/clients'
import { groceryConfig } from '../api/groceryConfig'
import { GroceryLoadingView } from '../entry/GroceryLoadingView'
import { usePartnerLogin } from '../session/usePartnerLogin'

/** The partner's site, without the grocery's own screens. */
export function TukOvraEcommerce({ customerId, token }: SessionNews) {
  usePartnerLogin(
    { opened: { customerId, token }, asksAlways: true, client: partnerSiteClient },
    () => undefined,
  )
  return <GroceryLoadingView />
}

const partnerSiteClient = (signal: AbortSignal) =>
  HttpClientFactory.getDefaultClient(apiAddress(groceryConfig().BASE_URL), {
    signal,
    headers: { 'X-Requested-With': 'XMLHttpRequest' },
  })
