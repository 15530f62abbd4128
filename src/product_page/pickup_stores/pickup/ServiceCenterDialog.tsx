import { Navigation } from '../../../design_kit'
import type { DialogProps } from '../../shared/DialogProps'
import { ServiceCenterContent } from './ServiceCenterContent'

/** Sells tyres that are sent to a garage and fitted there. */
export const ServiceCenterDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation aria-label="Pegue na oficina" visible={show} onHide={onHide}>
    <ServiceCenterContent productId={productId} />
  </Navigation>
)
