/*
 * Reports searches and product lists through the `Analytics` module's AppsFlyer operation, which
 * is skipped where the shell lacks it.
 */
import { NativeBridge } from '../shell'
import { tracked } from './tracked'
import type { TrackedProduct } from './trackedScreen'

export const trackAppsFlyerEventOnSearch = tracked(
  'trackAppsFlyerEventOnSearch',
  (searchTerm: string, success: boolean) => {
    NativeBridge.Analytics.trackAppsFlyerEvent('af_search', { searchTerm, success })
  },
)

export const trackAppsFlyerEventViewProductList = tracked(
  'trackAppsFlyerEventViewProductList',
  (products: TrackedProduct[]) => {
    // Only the first three ids are sent: a list of five gives three, an empty list an empty array.
    NativeBridge.Analytics.trackAppsFlyerEvent('af_view_list', {
      af_content_list: products.slice(0, 3).map(({ prodId }) => prodId),
      af_currency: 'BRL',
    })
  },
)
