import { Navigation } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { AutomotiveCompatibilityContent } from './AutomotiveCompatibilityContent'

export const AutomotiveCompatibilityDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation title="Veículos Compatíveis" visible={show} onHide={onHide}>
    <AutomotiveCompatibilityContent productId={productId} />
  </Navigation>
)
