import { Navigation } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { AddressChoice } from './AddressChoice'

/** Where the page quotes deliveries to: one of the customer's addresses, or a postal code. */
export const AddressDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation aria-label="Endereço de entrega" visible={show} onHide={onHide}>
    <AddressChoice productId={productId} onChosen={onHide} />
  </Navigation>
)
