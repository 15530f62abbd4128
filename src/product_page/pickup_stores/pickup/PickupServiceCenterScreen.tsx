import type { RouteParams } from '../../store/navigation'
import { ProductScreen } from '../../loading/ProductScreen'
import { ServiceCenterContent } from './ServiceCenterContent'

/** The same as a screen, to which links lead. */
export const PickupServiceCenterScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <ProductScreen productId={id}>
    <ServiceCenterContent productId={id} />
  </ProductScreen>
)
