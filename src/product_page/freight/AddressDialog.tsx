import { Navigation } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { AddressChoice } from './AddressChoice'

/** Lets the customer choose where to deliver: to a saved address, or to a postal code. */
export const AddressDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation aria-label="Endereço de entrega" visible={show} onHide={onHide}>
    <AddressChoice productId={productId} onChosen={onHide} />
  </Navigation>
)
