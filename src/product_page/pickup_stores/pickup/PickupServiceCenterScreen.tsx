import type { RouteParams } from '../../store/navigation'
import { PaddedScreen } from '../../loading/PaddedScreen'
import { ServiceCenterContent } from './ServiceCenterContent'

/** The choice of a garage, as a screen that links can open. */
export const PickupServiceCenterScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <PaddedScreen productId={id}>
    <ServiceCenterContent productId={id} />
  </PaddedScreen>
)
