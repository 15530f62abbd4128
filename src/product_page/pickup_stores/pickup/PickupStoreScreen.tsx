import type { RouteParams } from '../../store/navigation'
import { ProductScreen } from '../../loading/ProductScreen'
import { PickupStoreContent } from './PickupStoreContent'

/** The same as a screen, to which links lead. */
export const PickupStoreScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <ProductScreen productId={id}>
    <PickupStoreContent productId={id} />
  </ProductScreen>
)
