/*
 * Lists a product's compatible vehicles in a titled window, whose visibility its caller governs
 * through `show` and `onHide`.
 */
import { Navigation } from '../../../design_kit'
import type { DialogProps } from '../dialogs'
import { CompatibleVehicles } from './CompatibleVehicles'

export const AutomotiveCompatibilityDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation title="Veículos Compatíveis" visible={show} onHide={onHide}>
    <CompatibleVehicles productId={productId} />
  </Navigation>
)
