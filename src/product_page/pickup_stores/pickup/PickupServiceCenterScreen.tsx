import type { RouteParams } from '../../store/navigation'
import { PaddedScreen } from '../../loading/PaddedScreen'
import { ServiceCenterContent } from './ServiceCenterContent'

/** The same as a screen, to which links lead. */
export const PickupServiceCenterScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <PaddedScreen productId={id}>
    <ServiceCenterContent productId={id} />
  </PaddedScreen>
)
