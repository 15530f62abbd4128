import { Navigation } from '../../../design_kit'
import type { DialogProps } from '../../shared/DialogProps'
import { PickupOrDeliveryContent } from './PickupOrDeliveryContent'

/** Sells from the chain's stores, for pickup there or for delivery on the same day. */
export const PickupOrDeliveryDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation aria-label="Receba ou retire na loja" visible={show} onHide={onHide}>
    <PickupOrDeliveryContent productId={productId} />
  </Navigation>
)
