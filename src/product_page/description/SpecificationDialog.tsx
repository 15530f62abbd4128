/*
 * Shows the technical sheet in a dialog, passing no excluded attributes, whereas
 * `SpecificationScreen` leaves out 'Assunto'.
 */
import { Navigation } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { SpecificationTable } from './SpecificationTable'

export const SpecificationDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation title="Informações Técnicas" visible={show} onHide={onHide}>
    <SpecificationTable productId={productId} />
  </Navigation>
)
