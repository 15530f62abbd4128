import { Navigation } from '../../../design_kit'
import type { DialogProps } from '../../shared/DialogProps'
import { PickupStoreContent } from './PickupStoreContent'

/** Buys a product at one of the chain's stores. */
export const PickupStoreDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation aria-label="Pegue na loja" visible={show} onHide={onHide}>
    <PickupStoreContent productId={productId} />
  </Navigation>
)
