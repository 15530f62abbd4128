import type { RouteParams } from '../../store/navigation'
import { PaddedScreen } from '../../loading/PaddedScreen'
import { PickupStoreContent } from './PickupStoreContent'

/** The same as a screen, to which links lead. */
export const PickupStoreScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <PaddedScreen productId={id}>
    <PickupStoreContent productId={id} />
  </PaddedScreen>
)
