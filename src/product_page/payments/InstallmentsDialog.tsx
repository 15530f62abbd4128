import { Navigation } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { PlansOfProduct } from './InstallmentsScreen'

export const InstallmentsDialog = ({ productId, show, onHide }: DialogProps) => (
  <Navigation title="Parcelamento" spacing={null} visible={show} onHide={onHide}>
    <PlansOfProduct productId={productId} />
  </Navigation>
)
