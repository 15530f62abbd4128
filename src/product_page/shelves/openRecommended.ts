import { orElse } from '../../core/failures'
import { deepLinkToProduct } from '../shell/deepLinks'
import { setAppContextParams } from '../shell/nativeBridge'
import { isEnabled } from '../config/isEnabled'
import { hideModal } from '../store/page/hideModal'
import { navigate } from '../store/navigation'
import type { PageThunk } from '../store/productState'
import { dispatchTrackingUrl } from './dispatchTrackingUrl'
import { getPFMPlacement, getQueryStringParam } from './placement'
import type { ShelfProduct } from './useShelf'

/** The shelf of a recommended product, and its position there. */
export type ShelfPlace = { readonly type?: string; readonly title: string; readonly position: number }

/** Opens the page of a recommended product, and notifies the recommendation's vendor. */
export const openRecommended =
  ({ id, trackingUrl, queryString = '' }: ShelfProduct, { type, title, position }: ShelfPlace): PageThunk =>
  (dispatch, getState) => {
    const { configuration } = getState()
    const query = {
      pfm_type: type === 'qarvAds' ? 'QARV-Ads' : 'Recomendacao',
      pfm_page: 'Produto',
      pfm_carac: title,
      pfm_pos: String(position),
      pfm_index: getPFMPlacement(queryString),
    }
    const chave = getQueryStringParam(queryString, 'chave')
    if (chave) setAppContextParams({ chave })
    if (trackingUrl)
      void orElse('trackingUrl', undefined, () => dispatchTrackingUrl(trackingUrl, configuration))
    if (isEnabled(configuration.feature.deeplink)) void deepLinkToProduct(configuration, { id, ...query })
    else dispatch(navigate('produto', { id, query }))
    void dispatch(hideModal())
  }
