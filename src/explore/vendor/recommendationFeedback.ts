import type { Query } from '../../platform/address'
import { osName } from '../../platform/os'
import type { ExploreProduct } from '../store/records'
import { report } from '../tracking/report'
import { recommendationVendor } from './recommendationVendor'

/** Reports to the vendor what the customer does with a product. Nothing waits for it. */
function tell({ prodId }: ExploreProduct, more: Query) {
  void report('recommendationFeedback error', () =>
    recommendationVendor.callOvranaRec({
      client_type: `${osName}_app`,
      user_type: 'site_user',
      ab: 'ia',
      site_product_id: prodId,
      search_string: '',
      ...more,
    }),
  )
}

const feedback =
  (site_page_type: string, recomm_feedback: number) => (product: ExploreProduct, user: string) =>
    tell(product, {
      site_page_type,
      recomm_feedback,
      user_id: user,
      referring_request_id: product.request_id,
      referring_site_product_id: product.prodId,
    })

export const recommendationFeedback = {
  viewProduct: (product: ExploreProduct, user: string) =>
    tell(product, {
      site_page_type: 'product_detail',
      user_id: user,
      count: 0,
      category_id: product.breadcrumbs?.map(({ id }) => id).join(),
      referring_request_id: product.request_id,
      request_id: product.request_id,
    }),
  favoriteProduct: feedback('product_detail', 2),
  likeProduct: feedback('product_recomm_feedback', 1),
  dislikeProduct: feedback('product_recomm_feedback', 0),
}
