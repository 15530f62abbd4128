import type { RouteParams } from '../../store/navigation'
import { PaddedScreen } from '../../loading/PaddedScreen'
import { PickupStoreContent } from './PickupStoreContent'

/** The choice of a store, as a screen that links can open. */
export const PickupStoreScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <PaddedScreen productId={id}>
    <PickupStoreContent productId={id} />
  </PaddedScreen>
)
