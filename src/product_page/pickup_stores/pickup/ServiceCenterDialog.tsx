import { Navigation } from '../../../design_kit'
import type { DialogProps } from '../../shared/DialogProps'
import { ServiceCenterContent } from './ServiceCenterContent'

/** Buys tyres that a garage receives and fits. */
export const ServiceCenterDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation aria-label="Pegue na oficina" visible={show} onHide={onHide}>
    <ServiceCenterContent productId={productId} />
  </Navigation>
)
