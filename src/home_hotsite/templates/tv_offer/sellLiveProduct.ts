import type { TvProduct } from '../../../core/api'
import { AppContext, NativeBridge } from '../../../core/shell'
import { logEvent } from '../../../core/tracking'
import { liveTvMarks, type LiveTvSettings } from './liveTvMarks'

/** Puts a product of the programme into the cart, after telling the shell of the campaign. */
export function sellLiveProduct({ id, skuId, sellerId }: TvProduct, settings: LiveTvSettings | undefined) {
  for (const [marks, flag] of liveTvMarks(settings).shell) AppContext.setExternalParameters(marks, flag)
  NativeBridge.CartManager.addProductToCart({
    productId: id,
    sku: skuId,
    seller: sellerId,
    cartLineProps: {},
    skipServiceSelling: true,
  })
  logEvent('fb_mobile_add_to_cart', {
    fb_content_id: id,
    fb_currency: 'BRL',
    fb_content_type: 'product_tv',
  })
}
